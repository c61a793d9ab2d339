import type { Ride } from '@/api/records/ride';
import type { User } from '@/api/records/user';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { type CurrentUserRelationToRide, CurrentUserRelationsToRide } from './currentUserRelationsToRide';
import { OFFER_PHASES } from './offerPhases';

export function getCurrentUserRelationToRide({
  currentUser,
  ride,
}: {
  currentUser?: Pick<User, 'id'> | null;
  ride?: Pick<Ride, 'owner_id' | 'current_offer_id' | 'current_offer_state'> | null;
}): CurrentUserRelationToRide {
  if (ride && currentUser && ride.owner_id === currentUser.id) return CurrentUserRelationsToRide.Owner;
  if (!ride?.current_offer_id || !ride.current_offer_state) return CurrentUserRelationsToRide.None;
  // Only an engaged carrier counts as the ride's carrier, not one who has just made an offer.
  return OFFER_PHASES[ride.current_offer_state] === 'engaged'
    ? CurrentUserRelationsToRide.Rider
    : CurrentUserRelationsToRide.None;
}

export function useCurrentUserRelationToRide({ ride }: { ride?: Ride }): CurrentUserRelationToRide {
  const id = useCurrentUserId();
  return getCurrentUserRelationToRide({ currentUser: id === undefined ? null : { id }, ride });
}
