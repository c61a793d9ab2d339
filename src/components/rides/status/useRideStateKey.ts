import type { OfferState } from '@/api/enumerations/offers';
import type { DeliveryState, RideState } from '@/api/enumerations/rides';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { useCurrentUserId } from '@/session/useCurrentUser';
import type { RideStateKey } from './rideStatuses';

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

interface RiderView {
  deliveryState?: DeliveryState | null;
  /** Of the offer that the label is about. */
  offerState?: OfferState | null;
}

interface RideView extends RiderView {
  rideState?: RideState | null;
  isOwner?: boolean;
  isPrepaid?: boolean;
}

/** What the label of a ride says to whoever looks, first match wins; nothing for no label. */
export function getRideStateI18nKey({
  rideState,
  deliveryState,
  isOwner,
  offerState,
  isPrepaid = false,
}: RideView): RideStateKey | undefined {
  if (!isOwner) return getRiderRideStateI18nKey({ deliveryState, offerState });
  if (rideState === 'removed') return 'removed';
  if (offerState === 'pending_cancelled') return 'pending_cancelled';
  if (!rideState || rideState === 'in_progress') return (rideState && deliveryState) || undefined;
  if (rideState === 'creating' && isPrepaid) return 'creating_prepaid';
  return rideState;
}

/** Carriers see how their own offer stands, whatever becomes of the ride. */
export function getRiderRideStateI18nKey({ deliveryState, offerState }: RiderView): RideStateKey | undefined {
  if (offerState === 'created' || offerState === 'without_price') return 'messaging';
  if (offerState === 'accepted') return deliveryState ?? undefined;
  return offerState ?? undefined;
}
