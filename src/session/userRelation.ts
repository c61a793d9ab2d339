import type { CustomerRole } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import { useCurrentUser } from './useCurrentUser';

export interface UserRoles {
  role?: User['role'];
  customerRole?: User['customer_role'];
}

/** Whether a user sends parcels or carries them. */
export function getUserRelationToSearchableRides({ role, customerRole }: UserRoles): 'owner' | 'rider' {
  return role === 'shop_owner' || (role === 'customer' && customerRole === 'sender') ? 'owner' : 'rider';
}

/** Customers who do not send are carriers, even if a newer server sends an unknown role. */
export const getCustomerRole = (user: User | null | undefined): CustomerRole =>
  user?.customer_role === 'sender' ? 'sender' : 'rider';

export function useCurrentUserRoles() {
  const { currentUser } = useCurrentUser();
  return { role: currentUser?.role, customerRole: currentUser?.customer_role };
}

export function useUserRelationToSearchableRides(): 'owner' | 'rider' {
  return getUserRelationToSearchableRides(useCurrentUserRoles());
}

/** Returns the tab on which the app opens for a user. */
export function getInitialConnectedBottomTabRouteName(roles: UserRoles): 'UserRelatedRides' | 'RidesSearch' {
  return getUserRelationToSearchableRides(roles) === 'owner' ? 'UserRelatedRides' : 'RidesSearch';
}
