import { laterScreen } from '@/components/page/laterScreen';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import type { Translate } from '@/i18n/types';
import { CurrentUserProfileStack } from '@/screens/account/CurrentUserProfileStack';
import { UserRelatedRidesScreen } from '@/screens/ownRides/UserRelatedRidesScreen';
import { RidesSearchScreen } from '@/screens/ridesSearch/RidesSearchScreen';
import { RoutesStack } from '@/screens/routes/RoutesStack';
import { getUserRelationToSearchableRides, type UserRoles } from '@/session/userRelation';
import InvoicesIcon from '@assets/icons/invoices.svg';
import MenuIcon from '@assets/icons/menu.svg';
import RidesIcon from '@assets/icons/package.svg';
import PublishIcon from '@assets/icons/publish.svg';
import RoutesIcon from '@assets/icons/route.svg';
import SearchIcon from '@assets/icons/search.svg';
import type { ComponentType, ReactNode } from 'react';
import type { TabRoutes } from '../../routes';
import { ConversationsTabIcon, TabBarIcon } from './tabIcons';

/**
 * `laterScreen` loads the tabs that the app never opens first. `RoutesStack` and `CurrentUserProfileStack` are loaded
 * at start, because links open the screens in them. These two load their own screens later.
 */
const SCREENS = {
  ConversationsList: laterScreen(
    () => import('@/screens/conversations/list/ConversationsListScreen'),
    'ConversationsListScreen',
  ),
  CombinedConversations: laterScreen(
    () => import('@/screens/conversations/list/CombinedConversationsScreen'),
    'CombinedConversationsScreen',
  ),

  Invoices: laterScreen(
    () => import('@/screens/money/transactions/TransactionsScreen'),
    'TransactionsScreen',
  ),

  PublishRegularRideStack: laterScreen(
    () => import('@/screens/publishing/PublishRideStack'),
    'PublishRideStack',
  ),
};

/** The name, screen and label of a tab. */
export interface TabEntry<Name extends keyof TabRoutes = keyof TabRoutes> {
  name: Name;
  component: ComponentType;
  label: string;
  renderIcon: (state: { focused: boolean }) => ReactNode;
  initialParams?: TabRoutes[Name];
  listeners?: { tabPress: () => void };
}

interface Texts {
  t: Translate<'commons'>;
}

export function getBottomTabRidesSearch({ t }: Texts): TabEntry {
  return {
    name: 'RidesSearch',
    component: RidesSearchScreen,
    label: t('connectedBottomTab.items.ridesSearch'),
    renderIcon: ({ focused }) => <TabBarIcon icon={SearchIcon} focused={focused} />,
    listeners: {
      tabPress: () =>
        void Analytics.logEvent(AnalyticsEventType.SearchStart, { currentScreen: 'RidesSearch' }),
    },
  };
}

export function getBottomTabUserRelatedRides({ t, ...roles }: Texts & UserRoles): TabEntry {
  const relation = getUserRelationToSearchableRides(roles);
  return {
    name: 'UserRelatedRides',
    component: UserRelatedRidesScreen,
    label: t(`connectedBottomTab.items.userRelatedRides.${relation}`),
    renderIcon: ({ focused }) => <TabBarIcon icon={RidesIcon} focused={focused} />,
  };
}

export function getBottomTabRoutes({ t }: Texts): TabEntry {
  return {
    name: 'RoutesStack',
    component: RoutesStack,
    label: t('connectedBottomTab.items.routes'),
    renderIcon: ({ focused }) => <TabBarIcon icon={RoutesIcon} focused={focused} />,
  };
}

export function getBottomTabConversations({ t, isTablet }: Texts & { isTablet: boolean }): TabEntry {
  const name = isTablet ? 'CombinedConversations' : 'ConversationsList';
  return {
    name,
    component: SCREENS[name],
    label: t('connectedBottomTab.items.conversations'),
    renderIcon: ({ focused }) => <ConversationsTabIcon focused={focused} />,
  };
}

export function getBottomTabCurrentUserProfile({ t }: Texts): TabEntry {
  return {
    name: 'CurrentUserProfileStack',
    component: CurrentUserProfileStack,
    label: t('connectedBottomTab.items.currentUserProfile'),
    renderIcon: ({ focused }) => <TabBarIcon icon={MenuIcon} focused={focused} />,
  };
}

export function getBottomTabInvoices({ t }: Texts): TabEntry<'Invoices'> {
  return {
    name: 'Invoices',
    component: SCREENS.Invoices,
    label: t('connectedBottomTab.items.invoices'),
    renderIcon: ({ focused }) => <TabBarIcon icon={InvoicesIcon} focused={focused} />,
    initialParams: { hideGoBackTouchable: true },
  };
}

export function getBottomTabPublishRide({ t }: Texts): TabEntry<'PublishRegularRideStack'> {
  return {
    name: 'PublishRegularRideStack',
    component: SCREENS.PublishRegularRideStack,
    label: t('connectedBottomTab.items.publish'),
    renderIcon: ({ focused }) => <TabBarIcon icon={PublishIcon} focused={focused} />,
    initialParams: { rideType: 'regular', fromScreen: 'ConnectedBottomTab' },
  };
}
