import type { Translate } from '@/i18n/types';
import type { UserRoles } from '@/session/userRelation';
import {
  getBottomTabConversations,
  getBottomTabCurrentUserProfile,
  getBottomTabInvoices,
  getBottomTabPublishRide,
  getBottomTabRidesSearch,
  getBottomTabRoutes,
  getBottomTabUserRelatedRides,
  type TabEntry,
} from './tabEntries';

interface Surroundings {
  t: Translate<'commons'>;
  isTablet: boolean;
}

/** Returns the five tabs of a user, in their order. */
export function getConnectedBottomTabScreens({
  role,
  customerRole,
  ...rest
}: Surroundings & UserRoles): TabEntry[] {
  if (role === 'shop_owner') return getShopOwnerScreens(rest);
  if (role === 'company_owner') return getCompanyOwnerScreens(rest);
  return getCustomerScreens({ ...rest, customerRole });
}

/** Returns the tabs of customers. Roles without tabs of their own get them too. */
export function getCustomerScreens({
  customerRole,
  ...rest
}: Surroundings & Pick<UserRoles, 'customerRole'>): TabEntry[] {
  const roles = { role: 'customer', customerRole } as const;
  return customerRole === 'sender' ? getSenderTabs(rest, roles) : getCarrierTabs(rest, roles);
}

export function getShopOwnerScreens(surroundings: Surroundings): TabEntry[] {
  return getSenderTabs(surroundings, { role: 'shop_owner', customerRole: null });
}

export function getCompanyOwnerScreens(surroundings: Surroundings): TabEntry[] {
  return getCarrierTabs(surroundings, { role: 'company_owner', customerRole: null });
}

function getSenderTabs({ t, isTablet }: Surroundings, roles: UserRoles): TabEntry[] {
  return [
    getBottomTabUserRelatedRides({ t, ...roles }),
    getBottomTabInvoices({ t }),
    getBottomTabPublishRide({ t }),
    getBottomTabConversations({ t, isTablet }),
    getBottomTabCurrentUserProfile({ t }),
  ];
}

function getCarrierTabs({ t, isTablet }: Surroundings, roles: UserRoles): TabEntry[] {
  return [
    getBottomTabRidesSearch({ t }),
    getBottomTabUserRelatedRides({ t, ...roles }),
    getBottomTabRoutes({ t }),
    getBottomTabConversations({ t, isTablet }),
    getBottomTabCurrentUserProfile({ t }),
  ];
}
