import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { allows } from './ridePermissions';

export type OwnedRideAction =
  'goToRide' | 'goToRideProposals' | 'editRide' | 'republishRide' | 'confirmDelivery' | 'goToConversation';

interface OwnerView {
  ride: Pick<Ride, 'state' | 'is_automatic' | 'offers_count' | 'delivery_state'>;
  /** The offer of the booked carrier. */
  offer?: Pick<Offer, 'delivery'>;
}

/** The button on the card of one's own ride, first match wins. */
export function getOwnedRideAction({ ride, offer }: OwnerView): OwnedRideAction | undefined {
  const { state, is_automatic: isPrepaid } = ride;
  // Use the ride's delivery state until the offer has loaded: both are the same.
  const deliveryState = offer ? offer.delivery?.state : ride.delivery_state;

  if (state === 'api_pending') return 'goToRide';
  if (state === 'published') return isPrepaid || !ride.offers_count ? 'goToRide' : 'goToRideProposals';
  if (state === 'moderated') return 'editRide';
  if (allows(ride, 'republish')) return 'republishRide';
  if (state !== 'in_progress' && state !== 'waiting_for_payment') return undefined;
  if (deliveryState === 'picked_up' || deliveryState === 'to_deliver') return 'confirmDelivery';
  return isPrepaid ? 'goToRide' : 'goToConversation';
}
