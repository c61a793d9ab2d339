import type { UserRoles } from '@/session/userRelation';

/** Whether the user's activity is the rides that they send or the offers that they deliver. Staff have neither. */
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

/** What to propose to a user without activity. */
export function getFirstStep(roles: UserRoles): FirstStep | undefined {
  if (roles.role === 'company_owner') return 'createRoute';
  const side = getActivitySide(roles);
  if (side === 'rides') return 'publishRide';
  return side && 'seeRides';
}
