import type { OfferState } from '../../src/api/enumerations/offers';
import type { MarketEvent } from '../events';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { getParties } from './parties';

/** Only open offers can be withdrawn, rejected or booked, and can get new prices and pickup days. */
const PHASES: Record<OfferState, 'open' | 'booked' | 'over'> = {
  without_price: 'open',
  created: 'open',
  waiting_for_payment: 'booked',
  accepted: 'booked',
  pending_cancelled: 'booked',
  completed: 'booked',
  cancelled: 'over',
  rejected: 'over',
};

export const isOpen = ({ state }: OfferRecord): boolean => PHASES[state] === 'open';
/** Whether an offer was withdrawn or rejected. */
export const isOver = ({ state }: OfferRecord): boolean => PHASES[state] === 'over';

/** Cancels or rejects an open offer, together with its pending price proposals. */
export function endOffer(store: Store, offer: OfferRecord, state: 'cancelled' | 'rejected'): MarketEvent[] {
  offer.state = state;
  closeProposals(store, offer, 'cancelled');
  return [reportOffer(store, offer)];
}

/** Rejects the other offers of a ride when one is booked. `reopenOffers` restores them if the ride is republished. */
export function setAsideOtherOffers(store: Store, ride: RideRecord, booked: OfferRecord): MarketEvent[] {
  return store.offers
    .filter((offer) => offer.ride_id === ride.id && offer !== booked && isOpen(offer))
    .map((offer) => {
      offer.state_before_booking = offer.state;
      offer.state = 'rejected';
      return reportOffer(store, offer);
    });
}

export function reopenOffers(store: Store, ride: RideRecord): MarketEvent[] {
  return store.offers.all().flatMap((offer) => {
    if (offer.ride_id !== ride.id || !offer.state_before_booking) return [];
    offer.state = offer.state_before_booking;
    offer.state_before_booking = null;
    return [reportOffer(store, offer)];
  });
}

/** Sets the state of all pending price proposals of an offer. */
export function closeProposals(store: Store, offer: OfferRecord, state: 'accepted' | 'cancelled'): void {
  for (const proposal of store.proposals.all()) {
    if (proposal.offer_id === offer.id && proposal.state === 'created') proposal.state = state;
  }
}

/** The event that tells the ride's owner and the carrier that an offer has changed. */
export function reportOffer(store: Store, offer: OfferRecord): MarketEvent {
  return { event: 'offer-state-changed', offer_id: offer.id, to: getParties(store, offer) };
}
