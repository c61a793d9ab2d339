import type { MarketEvent } from '../events';
import type { OfferRecord } from '../store/records';
import type { Store } from '../store/store';

/** Neither booked nor over. */
export function isOpen({ state }: OfferRecord): boolean {
  return state === 'created' || state === 'without_price';
}

/** Ends an open offer for good, and what was still proposed with it. */
export function endOffer(store: Store, offer: OfferRecord, state: 'cancelled' | 'rejected'): MarketEvent[] {
  offer.state = state;
  for (const proposal of store.proposals.all()) {
    if (proposal.offer_id === offer.id && proposal.state === 'created') proposal.state = 'cancelled';
  }
  return [reportOffer(store, offer)];
}

/** For the ride's owner and the carrier. */
export function reportOffer(store: Store, offer: OfferRecord): MarketEvent {
  const ride = store.rides.require(offer.ride_id);
  return { event: 'offer-state-changed', offer_id: offer.id, to: [ride.owner_id, offer.user_id] };
}
