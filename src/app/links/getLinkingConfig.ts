import type { User } from '@/api/records/user';
import type { LinkingOptions } from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { LINKING_CONFIG_COMPOSED_PATHS as PATHS } from './pathOptions';

export interface LinkSurroundings {
  isTablet: boolean;
  /** Of the signed-in user. */
  role: User['role'] | undefined;
}

export type LinkingConfig = NonNullable<LinkingOptions<RootRoutes>['config']>;

/** The screens that a link can open, by path, with the screen that lies beneath each. */
export function getLinkingConfig({ isTablet, role }: LinkSurroundings): LinkingConfig {
  const hasTransactionsInAccount = role === 'customer' || role === 'company_owner';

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
              PublishRegularRideStack: 'publish-regular-ride',
              UserRelatedRides: PATHS.userRelatedRides,
              RidesSearch: PATHS.ridesSearch,
              RoutesStack: { initialRouteName: 'Routes', screens: { Routes: 'routes' } },
              ConversationsList: 'conversations-list',
              ...(isTablet && { CombinedConversations: PATHS.conversation }),
              ...(role === 'shop_owner' && { Invoices: 'transactions' }),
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
