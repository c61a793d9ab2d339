import type { User } from '@/api/records/user';
import { EmptyScreen } from '@/components/page/EmptyScreen';
import type { Drawing } from '@/components/primitives/SvgIcon';
import type { Translate } from '@/i18n/types';
import { CurrentUserProfileStack } from '@/screens/account/CurrentUserProfileStack';
import { getUserRelationToSearchableRides } from '@/session/getUserRelationToSearchableRides';
import ConversationsIcon from '@assets/icons/conversations.svg';
import InvoicesIcon from '@assets/icons/invoices.svg';
import MenuIcon from '@assets/icons/menu.svg';
import PublishIcon from '@assets/icons/publish.svg';
import RidesIcon from '@assets/icons/package.svg';
import RoutesIcon from '@assets/icons/route.svg';
import SearchIcon from '@assets/icons/search.svg';
import type { ComponentType } from 'react';
import type { ConnectedBottomTabParams, TabRouteName } from './tabRoutes';

/** One tab as the navigator needs it. */
export interface TabEntry<Name extends TabRouteName = TabRouteName> {
  name: Name;
  component: ComponentType;
  label: string;
  icon: Drawing;
  initialParams?: ConnectedBottomTabParams[Name];
}

interface Texts {
  t: Translate<'commons'>;
}

interface Roles {
  role: User['role'];
  customerRole: User['customer_role'];
}

export function getBottomTabRidesSearch({ t }: Texts): TabEntry {
  return {
    name: 'RidesSearch',
    component: EmptyScreen,
    label: t('connectedBottomTab.items.ridesSearch'),
    icon: SearchIcon,
  };
}

export function getBottomTabUserRelatedRides({ t, ...roles }: Texts & Roles): TabEntry {
  const relation = getUserRelationToSearchableRides(roles);
  return {
    name: 'UserRelatedRides',
    component: EmptyScreen,
    label: t(`connectedBottomTab.items.userRelatedRides.${relation}`),
    icon: RidesIcon,
  };
}

export function getBottomTabRoutes({ t }: Texts): TabEntry {
  return {
    name: 'RoutesStack',
    component: EmptyScreen,
    label: t('connectedBottomTab.items.routes'),
    icon: RoutesIcon,
  };
}

export function getBottomTabConversations({ t, isTablet }: Texts & { isTablet: boolean }): TabEntry {
  return {
    name: isTablet ? 'CombinedConversations' : 'ConversationsList',
    component: EmptyScreen,
    label: t('connectedBottomTab.items.conversations'),
    icon: ConversationsIcon,
  };
}

export function getBottomTabCurrentUserProfile({ t }: Texts): TabEntry {
  return {
    name: 'CurrentUserProfileStack',
    component: CurrentUserProfileStack,
    label: t('connectedBottomTab.items.currentUserProfile'),
    icon: MenuIcon,
  };
}

export function getBottomTabInvoices({ t }: Texts): TabEntry<'Invoices'> {
  return {
    name: 'Invoices',
    component: EmptyScreen,
    label: t('connectedBottomTab.items.invoices'),
    icon: InvoicesIcon,
    initialParams: { hideGoBackTouchable: true },
  };
}

export function getBottomTabPublishRide({ t }: Texts): TabEntry<'PublishRegularRideStack'> {
  return {
    name: 'PublishRegularRideStack',
    component: EmptyScreen,
    label: t('connectedBottomTab.items.publish'),
    icon: PublishIcon,
    initialParams: { rideType: 'regular', fromScreen: 'ConnectedBottomTab' },
  };
}
