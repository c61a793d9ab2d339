import type { User } from '@/api/records/user';

/** Whether a user sends parcels or carries them. */
export function getUserRelationToSearchableRides({
  role,
  customerRole,
}: {
  role: User['role'];
  customerRole: User['customer_role'];
}): 'owner' | 'rider' {
  return role === 'shop_owner' || (role === 'customer' && customerRole === 'sender') ? 'owner' : 'rider';
}
