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

/** Customers who do not send carry, also in a role that only a newer server knows. */
export const getCustomerRole = (user: User | null | undefined): CustomerRole =>
  user?.customer_role === 'sender' ? 'sender' : 'rider';

export function useCurrentUserRoles() {
  const { currentUser } = useCurrentUser();
  return { role: currentUser?.role, customerRole: currentUser?.customer_role };
}

export function useUserRelationToSearchableRides(): 'owner' | 'rider' {
  return getUserRelationToSearchableRides(useCurrentUserRoles());
}

/** The tab on which a user's signed-in app opens. */
export function getInitialConnectedBottomTabRouteName(roles: UserRoles): 'UserRelatedRides' | 'RidesSearch' {
  return getUserRelationToSearchableRides(roles) === 'owner' ? 'UserRelatedRides' : 'RidesSearch';
}
