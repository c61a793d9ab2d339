import type { PaymentMethod } from '../../src/api/enumerations/payments';
import type { MarketEvent } from '../events';
import { notPossible, payInProcessing } from '../refusals';
import type { ChargeRecord, OfferRecord, PayInRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { bookOffer } from './bookings';
import { getCheckoutAmounts } from './checkout';
import { reportOffer } from './offers';
import { refuseBanned } from './parties';
import { askProvider, type PaymentRequest, requireFitting } from './payment-requests';
import { reportRide } from './rides';

const METHODS: Record<PaymentRequest['means'], PaymentMethod> = {
  wallet: 'wallet',
  'saved card': 'credit_card',
  'new card': 'credit_card',
  instalments: 'floa4x',
};

/** Refuses while a payment is being processed. One that still waits for the payer's confirmation can be replaced. */
export function refuseDuringPayment(store: Store, ride: RideRecord): void {
  const charge = findOpenCharge(store, ride);
  if (charge && !isUnanswered(charge)) throw payInProcessing();
}

/** Cancels a payment that the payer has not confirmed, because the owner is back in the checkout. */
export function withdrawUnansweredCharge(store: Store, ride: RideRecord): MarketEvent[] {
  refuseDuringPayment(store, ride);
  const charge = findOpenCharge(store, ride);
  return charge ? endWithoutPayment(store, charge, 'canceled') : [];
}

/** Starts a payment. It is completed later by `settleCharge`. */
export function chargeOwner(
  store: Store,
  offer: OfferRecord,
  request: PaymentRequest,
): { charge: ChargeRecord; payIns: PayInRecord[]; events: MarketEvent[] } {
  const ride = store.rides.require(offer.ride_id);
  requireReady(store, offer);
  const amounts = getCheckoutAmounts(store, offer);
  requireFitting(request, amounts);
  const decision = askProvider(store, store.users.require(ride.owner_id), request);
  const charge = store.charges.add({
    user_id: ride.owner_id,
    offer_id: offer.id,
    amounts,
    status: 'created',
    ...decision,
  });
  const shares: [PaymentMethod, number][] = [
    ['wallet', amounts.wallet_amount_used],
    [METHODS[request.means], amounts.price_to_pay],
  ];
  const payIns = shares
    .filter(([, amount]) => amount > 0)
    .map(([payment_method_code, amount]) =>
      store.payIns.add({ charge_id: charge.id, payment_method_code, amount }),
    );
  if (charge.outcome) offer.booked_amounts = amounts;
  offer.state = 'waiting_for_payment';
  ride.state = 'waiting_for_payment';
  ride.waiting_for_payment_offer_id = offer.id;
  return { charge, payIns, events: [reportRide(store, ride), reportOffer(store, offer)] };
}

/** Refuses unless the offer can be booked: it needs delivery addresses, a pickup day and a carrier without a ban. */
export function requireReady(store: Store, offer: OfferRecord): void {
  const ride = store.rides.require(offer.ride_id);
  if (ride.state !== 'published' || offer.state !== 'created') throw notPossible();
  refuseBanned(store.users.require(offer.user_id));
  if (!ride.delivery_information?.from || !ride.delivery_information.to || !offer.pickup_slot) {
    throw notPossible('Les informations de livraison sont incomplètes.');
  }
}

/** Records the payer's answer on the provider's page. Only the first one counts. */
export function answerPage(store: Store, charge: ChargeRecord, isConfirmed: boolean): void {
  if (!isUnanswered(charge)) return;
  charge.outcome = isConfirmed ? 'succeeded' : isInInstalments(charge) ? 'canceled' : 'failed';
  store.offers.require(charge.offer_id).booked_amounts = charge.amounts;
}

/** Ends a payment whose page the payer has closed or never opened. */
export function abandonPage(store: Store, charge: ChargeRecord): MarketEvent[] {
  answerPage(store, charge, false);
  return settleCharge(store, charge);
}

/** Completes a payment: takes the money and books the offer, or, if the payment has failed, republishes the ride. */
export function settleCharge(store: Store, charge: ChargeRecord): MarketEvent[] {
  const { pay_ins: rule } = store.settings;
  if (charge.status !== 'created' || !charge.outcome || rule === 'hold') return [];
  const offer = store.offers.require(charge.offer_id);
  // Check the wallet again: its balance may have changed since the payment was started.
  const isCovered =
    store.users.require(charge.user_id).balance >= getCheckoutAmounts(store, offer).wallet_amount_used;
  if (charge.outcome !== 'succeeded' || rule === 'fail' || !isCovered) {
    return endWithoutPayment(store, charge, charge.outcome === 'canceled' ? 'canceled' : 'failed');
  }
  charge.status = 'succeeded';
  const card = store.creditCards.get(charge.card_id);
  if (card) card.state = 'validated';
  const means = store.payIns
    .filter(({ charge_id }) => charge_id === charge.id)
    .map(({ payment_method_code }) => payment_method_code)
    .find((method) => method !== 'wallet');
  return bookOffer(store, offer, means);
}

/** Completes the payments that were pending under the setting `pay_ins: 'hold'`. */
export function settleHeldCharges(store: Store): MarketEvent[] {
  return store.charges.all().flatMap((charge) => settleCharge(store, charge));
}

function endWithoutPayment(store: Store, charge: ChargeRecord, status: 'failed' | 'canceled'): MarketEvent[] {
  const offer = store.offers.require(charge.offer_id);
  const ride = store.rides.require(offer.ride_id);
  charge.status = status;
  offer.booked_amounts = null;
  offer.state = 'created';
  ride.state = 'published';
  ride.waiting_for_payment_offer_id = null;
  return [reportRide(store, ride), reportOffer(store, offer)];
}

function findOpenCharge(store: Store, ride: RideRecord): ChargeRecord | undefined {
  return store.charges.find(
    ({ offer_id, status }) => status === 'created' && offer_id === ride.waiting_for_payment_offer_id,
  );
}

function isUnanswered({ status, page, outcome }: ChargeRecord): boolean {
  return status === 'created' && page !== null && outcome === null;
}

function isInInstalments({ page }: ChargeRecord): boolean {
  return page?.kind === 'instalments';
}
