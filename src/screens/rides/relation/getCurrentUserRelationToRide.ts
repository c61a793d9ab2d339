import type { OfferState } from '@/api/enumerations/offers';
import type { Ride } from '@/api/records/ride';
import type { User } from '@/api/records/user';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { type CurrentUserRelationToRide, CurrentUserRelationsToRide } from './currentUserRelationsToRide';

/** By the state of their offer. While a price is still discussed, the carrier is anybody. */
const IS_CARRIER_ENGAGED: Record<OfferState, boolean> = {
  accepted: true,
  completed: true,
  pending_cancelled: true,
  waiting_for_payment: true,
  created: false,
  without_price: false,
  rejected: false,
  cancelled: false,
};

export function getCurrentUserRelationToRide({
  currentUser,
  ride,
}: {
  currentUser?: Pick<User, 'id'> | null;
  ride?: Pick<Ride, 'owner_id' | 'current_offer_id' | 'current_offer_state'> | null;
}): CurrentUserRelationToRide {
  if (ride && currentUser && ride.owner_id === currentUser.id) return CurrentUserRelationsToRide.Owner;
  if (!ride?.current_offer_id || !ride.current_offer_state) return CurrentUserRelationsToRide.None;
  return IS_CARRIER_ENGAGED[ride.current_offer_state]
    ? CurrentUserRelationsToRide.Rider
    : CurrentUserRelationsToRide.None;
}

export function useCurrentUserRelationToRide({ ride }: { ride?: Ride }): CurrentUserRelationToRide {
  const id = useCurrentUserId();
  return getCurrentUserRelationToRide({ currentUser: id === undefined ? null : { id }, ride });
}
