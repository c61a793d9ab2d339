import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { getRideStateI18nKey } from './rideStatuses';

export function useRideStateKey(ride: Ride, offerState?: Offer['state']) {
  const currentUserId = useCurrentUserId();
  return getRideStateI18nKey({
    rideState: ride.state,
    deliveryState: ride.delivery_state,
    isOwner: currentUserId === ride.owner_id,
    offerState,
    isPrepaid: ride.is_automatic,
  });
}
