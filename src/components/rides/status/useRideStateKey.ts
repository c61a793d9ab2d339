import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { useCurrentUser } from '@/session/useCurrentUser';
import { getRideStateI18nKey } from './getRideStateI18nKey';

export function useRideStateKey(ride: Ride, offerState?: Offer['state']) {
  const { currentUser } = useCurrentUser();
  return getRideStateI18nKey({
    rideState: ride.state,
    deliveryState: ride.delivery_state,
    isOwner: currentUser?.id === ride.owner_id,
    offerState,
    isPrepaid: ride.is_automatic,
  });
}
