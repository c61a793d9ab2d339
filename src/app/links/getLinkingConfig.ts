import type { UserRoles } from '@/session/userRelation';
import type { LinkingOptions } from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { LINKING_CONFIG_COMPOSED_PATHS as PATHS } from './pathOptions';

export interface LinkSurroundings extends UserRoles {
  isTablet: boolean;
}

export type LinkingConfig = NonNullable<LinkingOptions<RootRoutes>['config']>;

/** Returns the path of each screen that links can open, with the screen below it. */
export function getLinkingConfig({ isTablet, role, customerRole }: LinkSurroundings): LinkingConfig {
  const hasTransactionsInAccount = role === 'customer' || role === 'company_owner';
  // Only the user's own tabs have a path: a link to another tab opens nothing.
  const isSender = role === 'shop_owner' || (role !== 'company_owner' && customerRole === 'sender');

  return {
    screens: {
      AuthenticationStack: {
        initialRouteName: 'SignIn',
        screens: { SignIn: 'sign-in', ResetPassword: 'reset-password' },
      },
      ConnectedStack: {
        initialRouteName: 'ConnectedBottomTab',
        screens: {
          ConnectedBottomTab: {
            screens: {
              ...(isSender
                ? {
                    PublishRegularRideStack: PATHS.publishRegularRide,
                    Invoices: role === 'shop_owner' ? 'transactions' : 'invoices',
                  }
                : {
                    RidesSearch: PATHS.ridesSearch,
                    RoutesStack: { initialRouteName: 'Routes', screens: { Routes: 'routes' } },
                  }),
              UserRelatedRides: PATHS.userRelatedRides,
              ...(isTablet
                ? { CombinedConversations: PATHS.conversation }
                : { ConversationsList: 'conversations-list' }),
              CurrentUserProfileStack: {
                initialRouteName: 'CurrentUserProfile',
                screens: {
                  CurrentUserProfile: 'current-user-profile',
                  Infos: 'infos',
                  PersonalInformations: 'personal-informations',
                  ...(hasTransactionsInAccount && { Transactions: 'transactions' }),
                },
              },
            },
          },
          Ride: PATHS.ride,
          RideProposalsAndMatchingRoutes: PATHS.rideProposalsAndMatchingRoutes,
          ...(!isTablet && { Conversation: PATHS.conversation }),
        },
      },
    },
  };
}
