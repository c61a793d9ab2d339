import type { TransactionType } from '../../src/api/enumerations/payments';
import { getCheckoutAmounts } from '../rules/checkout';
import { getConversation } from '../rules/conversations';
import { collectPayment, payCarrier, writeTransaction } from '../rules/wallet';
import type { OfferRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { INSURANCE_PLANS } from '../tables/checkout';

const HOUR = 3600 * 1000;
const DAY = 24 * HOUR;

/** Transactions that do not result from a seeded booking. `age` is in milliseconds. */
const MOVEMENTS: [userId: number, type: TransactionType, amount: number, age: number, rideId?: number][] = [
  [1, 'Recharge', 1000, 190 * DAY],
  [1, 'Recharge', 500, 150 * DAY],
  [1, 'Recharge', 500, 100 * DAY],
  [1, 'Recharge', 500, 60 * DAY],
  [1, 'Recharge', 500, 30 * DAY],
  [1, 'BankWirePayIn', 1700, 18 * DAY, 1014],
  [1, 'Refund', 1700, 17 * DAY, 1014],
  [1, 'WalletToWallet', 1700, 16 * DAY, 1014],
  [1, 'WalletToWalletRefund', 1700, 15 * DAY, 1014],
  [2, 'Recharge', 1250, 45 * DAY],
  [2, 'PayOut', 1250, 44 * DAY],
  [2, 'PayOut', 4000, 0.8 * HOUR],
  [2, 'PayOutRefund', 1250, 0.5 * HOUR],
  [4, 'Recharge', 3000, 2 * DAY],
];
const OUTGOING: TransactionType[] = ['BankWirePayIn', 'WalletToWallet', 'PayOut'];

/** The offer whose owner has paid for an insurance. */
const INSURED_OFFER_ID = 3009;

interface Step {
  at: string;
  take(): void;
}

/** Seeds all transactions in the order of their dates. The users' balances result from them. */
export function seedMoney(store: Store): void {
  const steps = [...listMovements(store), ...listBookings(store)].sort((a, b) => a.at.localeCompare(b.at));
  for (const { at, take } of steps) {
    const count = store.transactions.all().length;
    take();
    for (const transaction of store.transactions.all().slice(count)) transaction.created_at = at;
  }
  keepPaymentWaiting(store);
}

function listMovements(store: Store): Step[] {
  const now = store.clock.now().getTime();
  return MOVEMENTS.map(([user_id, type, amount, age, ride_id = null]) => ({
    at: new Date(now - age).toISOString(),
    take() {
      const side = OUTGOING.includes(type) ? 'from_id' : 'to_id';
      writeTransaction(store, { user_id, type, amount, ride_id, [side]: user_id });
    },
  }));
}

function listBookings(store: Store): Step[] {
  return store.rides.all().flatMap((ride) => {
    const offer = store.offers.get(ride.accepted_offer_id);
    const steps: Step[] = [];
    if (ride.is_automatic) steps.push({ at: ride.created_at, take: () => prepay(store, ride) });
    else if (offer) steps.push({ at: getBookingMoment(store, offer), take: () => pay(store, offer) });
    if (offer && ride.completed_at) {
      steps.push({ at: ride.completed_at, take: () => payCarrier(store, offer) });
    }
    return steps;
  });
}

/** The time of the system message that has announced the booking. */
function getBookingMoment(store: Store, offer: OfferRecord): string {
  const { id } = getConversation(store, offer);
  const message = store.messages.find(
    ({ conversation_id, author_id }) => conversation_id === id && author_id === null,
  );
  return message?.created_at ?? offer.created_at;
}

function pay(store: Store, offer: OfferRecord): void {
  if (offer.id === INSURED_OFFER_ID) insure(store, offer);
  offer.booked_amounts = null;
  offer.booked_amounts = getCheckoutAmounts(store, offer);
  collectPayment(store, offer, 'credit_card');
}

function insure(store: Store, offer: OfferRecord): void {
  const { owner_id, delivery_information: information } = store.rides.require(offer.ride_id);
  const { firstname, lastname, birthdate } = store.users.require(owner_id);
  offer.insurance_id = INSURANCE_PLANS[1]?.id ?? null;
  if (!information?.from) return;
  const { address, postal_code, city } = information.from;
  information.insurance = {
    firstname,
    lastname,
    birthdate: birthdate ?? '',
    address,
    postal_code,
    city,
    country: 'France',
  };
}

/** Writes the payment that an owner makes when publishing a prepaid ride. */
export function prepay(store: Store, ride: RideRecord): void {
  writeTransaction(store, {
    user_id: ride.owner_id,
    type: 'PayIn',
    amount: ride.price,
    from_id: ride.owner_id,
    payment_method_code: 'credit_card',
    ride_id: ride.id,
    offer_id: ride.accepted_offer_id,
  });
  if (ride.accepted_offer_id === null) ride.price_on_wallet = ride.price;
}

/** Seeds a payment that stays pending for each ride that is waiting for its payment. */
function keepPaymentWaiting(store: Store): void {
  for (const { owner_id, waiting_for_payment_offer_id: offer_id, price } of store.rides.all()) {
    if (offer_id === null) continue;
    const charge = store.charges.add({
      user_id: owner_id,
      offer_id,
      amounts: getCheckoutAmounts(store, store.offers.require(offer_id)),
      status: 'created',
      outcome: null,
      page: null,
      card_id: null,
    });
    store.payIns.add({ charge_id: charge.id, payment_method_code: 'credit_card', amount: price });
  }
}
