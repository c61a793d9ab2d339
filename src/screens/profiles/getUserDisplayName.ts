import type { OfferState } from '@/api/enumerations/offers';
import type { RideState } from '@/api/enumerations/rides';
import type { UserSummary } from '@/api/records/userSummary';

type NamedUser = Pick<
  UserSummary,
  'role' | 'nickname' | 'firstname' | 'lastname' | 'full_name' | 'business_name' | 'api_application'
>;

/** The user's display name: the full name between the parties of a booked ride, otherwise the nickname. */
export function getUserDisplayName({
  user,
  rideState,
  offerState,
}: {
  user?: NamedUser | null;
  rideState?: RideState | null;
  offerState?: OfferState | null;
}): string {
  if (!user) return '';
  if (user.role === 'shop_owner' && user.business_name) return user.business_name;
  if (user.role === 'developer' && user.api_application) return user.api_application.name;

  const nickname = user.nickname || '';
  // Fall back to the nickname: the server sends the full name only to the parties of the ride.
  const fullName = user.full_name || nickname;
  if (rideState)
    return rideState === 'in_progress' && offerState !== 'pending_cancelled' ? fullName : nickname;
  if (offerState) return offerState === 'accepted' ? fullName : nickname;
  return user.firstname && user.lastname ? `${user.firstname} ${user.lastname}` : fullName;
}
