import type { UserRoles } from '@/session/userRelation';

/** What a user has in progress: rides that they send, offers on which they deliver, or neither for the staff. */
export function getActivitySide({ role, customerRole }: UserRoles): 'offers' | 'rides' | undefined {
  if (role === 'company_owner') return 'offers';
  if (role === 'shop_owner') return 'rides';
  if (role === 'customer') return customerRole === 'sender' ? 'rides' : 'offers';
  return undefined;
}

export function getShouldShowEarnings({
  role,
  customerRole,
  monthEarning,
  yearEarning,
}: UserRoles & { monthEarning: number; yearEarning: number }): boolean {
  const canEarn = getActivitySide({ role, customerRole }) === 'offers' && customerRole !== 'sender';
  return canEarn && (monthEarning !== 0 || yearEarning !== 0);
}

export type FirstStep = 'publishRide' | 'createRoute' | 'seeRides';

/** The first thing to do for somebody who has nothing in progress. */
export function getFirstStep(roles: UserRoles): FirstStep | undefined {
  if (roles.role === 'company_owner') return 'createRoute';
  const side = getActivitySide(roles);
  if (side === 'rides') return 'publishRide';
  return side && 'seeRides';
}
