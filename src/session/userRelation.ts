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
