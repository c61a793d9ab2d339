import type { OfferState } from '../../src/api/enumerations/offers';
import type { MarketEvent } from '../events';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { getParties } from './parties';

/**
 * An open offer ends when it is withdrawn or refused, another one is booked, or its ride or its carrier's account goes. It
 * also takes new prices and answers to them (`proposals.ts`), which are waited for (`countAwaiting`), and the days of a
 * booking (`slots.ts`).
 */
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
/** Withdrawn or refused. */
export const isOver = ({ state }: OfferRecord): boolean => PHASES[state] === 'over';

/** Ends an open offer for good, and what was still proposed with it. */
export function endOffer(store: Store, offer: OfferRecord, state: 'cancelled' | 'rejected'): MarketEvent[] {
  offer.state = state;
  closeProposals(store, offer, 'cancelled');
  return [reportOffer(store, offer)];
}

/** Turns the other carriers down while one is booked; their offers and proposals come back with the ride. */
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

/** Answers every proposal of an offer that is still open. */
export function closeProposals(store: Store, offer: OfferRecord, state: 'accepted' | 'cancelled'): void {
  for (const proposal of store.proposals.all()) {
    if (proposal.offer_id === offer.id && proposal.state === 'created') proposal.state = state;
  }
}

/** For the ride's owner and the carrier. */
export function reportOffer(store: Store, offer: OfferRecord): MarketEvent {
  return { event: 'offer-state-changed', offer_id: offer.id, to: getParties(store, offer) };
}
