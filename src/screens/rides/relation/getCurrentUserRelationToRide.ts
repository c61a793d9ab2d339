import type { OfferState } from '@/api/enumerations/offers';
import type { Ride } from '@/api/records/ride';
import type { User } from '@/api/records/user';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { type CurrentUserRelationToRide, CurrentUserRelationsToRide } from './currentUserRelationsToRide';

/** Offers whose carrier is engaged. While a price is still discussed, the carrier is anybody. */
const ENGAGED_OFFER_STATES: readonly OfferState[] = [
  'accepted',
  'completed',
  'pending_cancelled',
  'waiting_for_payment',
];

export function getCurrentUserRelationToRide({
  currentUser,
  ride,
}: {
  currentUser?: Pick<User, 'id'> | null;
  ride?: Pick<Ride, 'owner_id' | 'current_offer_id' | 'current_offer_state'> | null;
}): CurrentUserRelationToRide {
  if (ride && currentUser && ride.owner_id === currentUser.id) return CurrentUserRelationsToRide.Owner;
  if (!ride?.current_offer_id || !ride.current_offer_state) return CurrentUserRelationsToRide.None;
  return ENGAGED_OFFER_STATES.includes(ride.current_offer_state)
    ? CurrentUserRelationsToRide.Rider
    : CurrentUserRelationsToRide.None;
}

export function useCurrentUserRelationToRide({ ride }: { ride?: Ride }): CurrentUserRelationToRide {
  const id = useCurrentUserId();
  return getCurrentUserRelationToRide({ currentUser: id === undefined ? null : { id }, ride });
}
