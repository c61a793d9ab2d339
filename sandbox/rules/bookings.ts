import { randomInt } from 'node:crypto';
import type { MarketEvent } from '../events';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { getCheckoutAmounts } from './checkout';
import { announce } from './conversations';
import { closeProposals, reportOffer, setAsideOtherOffers } from './offers';
import { reportRide } from './rides';
import { describeBooking } from './system-messages';
import { collectPayment, type PaymentMeans } from './wallet';

/** Books an offer: collects the payment and rejects the other offers, which reopen if the ride is republished. */
export function bookOffer(
  store: Store,
  offer: OfferRecord,
  means: PaymentMeans = 'credit_card',
): MarketEvent[] {
  const ride = store.rides.require(offer.ride_id);
  offer.booked_amounts = getCheckoutAmounts(store, offer);
  collectPayment(store, offer, means);
  offer.state = 'accepted';
  closeProposals(store, offer, 'accepted');
  Object.assign(ride, {
    state: 'in_progress',
    waiting_for_payment_offer_id: null,
    accepted_offer_id: offer.id,
    delivery_state: 'to_pick_up',
    delivery_confirmation_code: String(randomInt(1000, 10_000)),
    price_on_wallet: 0,
  } satisfies Partial<RideRecord>);
  ride.history.push({ event_name: 'in_progress', event_date: store.clock.now().toISOString() });
  const others = setAsideOtherOffers(store, ride, offer);
  const message = announce(store, offer, describeBooking(ride));
  return [reportRide(store, ride), reportOffer(store, offer), ...others, ...message];
}

/** Whether the delivery is in progress, during which both parties see each other's full name and phone number. */
export function isUnderWay(store: Store, { ride_id, state }: OfferRecord): boolean {
  return state === 'accepted' && store.rides.get(ride_id)?.state === 'in_progress';
}
