import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';

interface BookedRide {
  rideId: number;
  offerId: number;
  ride: Ride;
  offer: Offer;
}

/** Writes the booking into the cached ride and offer, so that all screens show it before the server's event arrives. */
export async function handleRideBooked({ rideId, offerId, ride, offer }: BookedRide): Promise<void> {
  const { rides, offers } = QUERIES_MANIPULATORS;
  const state = 'to_pick_up';
  await rides.handleRideChange({
    rideId,
    kind: 'replace',
    ride: {
      ...ride,
      rider: offer.user,
      accepted_offer_id: offer.id,
      accepted_conversation_id: offer.conversation_id,
      state: 'in_progress',
      delivery_state: state,
    },
  });
  await offers.handleOfferChange({
    rideId,
    offerId,
    kind: 'replace',
    offer: { ...offer, state: 'accepted', delivery: { ...offer.delivery, state } },
  });
  // Refetch the wallet, which may have paid, and the cards, of which one may be new. The confirmation does not wait for
  // this.
  const { transactions, currentUser, profile } = QUERIES_INVALIDATORS;
  void transactions.invalidateTransactions();
  void currentUser.invalidateCurrentUser();
  void profile.invalidateCreditCards();
}
