import type { PaymentMethod } from '../../src/api/enumerations/payments';
import { toFrenchDay } from '../clock';
import type { OfferRecord, RideRecord, TransactionRecord } from '../store/records';
import type { Store } from '../store/store';

/** The payment method for what the wallet does not cover. */
export type PaymentMeans = Exclude<PaymentMethod, 'wallet'>;

type Movement = Pick<TransactionRecord, 'user_id' | 'type' | 'amount'> & Partial<TransactionRecord>;

/** Adds a transaction to a user's list and updates the balance, which nothing else changes. */
export function writeTransaction(store: Store, movement: Movement): void {
  const transaction = store.transactions.add({
    price_rider: null,
    from_id: null,
    to_id: null,
    payment_method_code: null,
    ride_id: null,
    offer_id: null,
    created_at: store.clock.now().toISOString(),
    ...movement,
  });
  store.users.require(movement.user_id).balance += getBalanceChange(transaction);
}

function getBalanceChange({ type, user_id, from_id, amount, price_rider }: TransactionRecord): number {
  if (type === 'PayIn' || type === 'BankWirePayIn') return 0;
  return from_id === user_id ? -amount : (price_rider ?? amount);
}

/** What a carrier has earned in the current month and year. */
export function getEarnings(store: Store, userId: number): { month_earning: number; year_earning: number } {
  const today = toFrenchDay(store.clock.now());
  const earned = store.transactions.filter(
    ({ user_id, to_id, price_rider }) => user_id === userId && to_id === userId && price_rider !== null,
  );
  const sumSince = (period: string) =>
    earned
      .filter(({ created_at }) => toFrenchDay(new Date(created_at)).startsWith(period))
      .reduce((total, { price_rider }) => total + (price_rider ?? 0), 0);
  return { month_earning: sumSince(today.slice(0, 7)), year_earning: sumSince(today.slice(0, 4)) };
}

/** What the owner has paid for a booked offer by all payment methods, minus the refund at the booking. */
export function getPaidAmount({ booked_amounts: amounts }: OfferRecord): number {
  if (!amounts) return 0;
  return (
    amounts.price_on_wallet +
    amounts.wallet_amount_used +
    amounts.price_to_pay -
    amounts.checkout_price_to_refund
  );
}

/** Writes the owner's payments for a booking, and the refund if an earlier booking of the ride was more expensive. */
export function collectPayment(store: Store, offer: OfferRecord, means: PaymentMeans): void {
  const { booked_amounts: amounts, ride_id } = offer;
  if (!amounts) return;
  const ownerId = store.rides.require(ride_id).owner_id;
  const subject = { user_id: ownerId, ride_id, offer_id: offer.id };
  const movements: Omit<Movement, keyof typeof subject>[] = [
    {
      type: 'PayIn',
      amount: amounts.price_to_pay,
      payment_method_code: means,
      from_id: ownerId,
      to_id: offer.user_id,
    },
    {
      type: 'WalletToWallet',
      amount: amounts.wallet_amount_used,
      payment_method_code: 'wallet',
      from_id: ownerId,
      to_id: offer.user_id,
    },
    {
      type: 'CheckoutRefund',
      amount: amounts.checkout_price_to_refund,
      payment_method_code: 'wallet',
      to_id: ownerId,
    },
  ];
  for (const movement of movements) {
    if (movement.amount > 0) writeTransaction(store, { ...subject, ...movement });
  }
}

/** Pays the carrier's share after the delivery. */
export function payCarrier(store: Store, offer: OfferRecord): void {
  creditCarrier(store, offer, { amount: offer.price, price_rider: offer.rider_price });
}

/** Refunds the owner and compensates the carrier when a ride is removed after a cancelled booking. */
export function settleCancelledBooking(store: Store, offer: OfferRecord): void {
  const { cancellation } = offer;
  if (!cancellation) return;
  const refund = cancellation.ride_owner_refund_amount - cancellation.ride_owner_refund_fees;
  refundOwner(store, store.rides.require(offer.ride_id), refund, offer);
  const compensation = cancellation.rider_compensation_amount - cancellation.rider_compensation_fees;
  if (compensation > 0) {
    creditCarrier(store, offer, { amount: compensation, price_rider: compensation });
  }
}

/** Keeps the owner's payment for the next booking when a ride is republished after a cancelled one. */
export function keepPaidMoney(store: Store, offer: OfferRecord): void {
  store.rides.require(offer.ride_id).price_on_wallet = getPaidAmount(offer);
}

/** Refunds the owner of a ride that will not take place. */
export function refundOwner(store: Store, ride: RideRecord, amount: number, offer?: OfferRecord): void {
  if (amount <= 0) return;
  writeTransaction(store, {
    user_id: ride.owner_id,
    type: 'Refund',
    amount,
    to_id: ride.owner_id,
    payment_method_code: 'wallet',
    ride_id: ride.id,
    offer_id: offer?.id ?? null,
  });
}

function creditCarrier(
  store: Store,
  offer: OfferRecord,
  amounts: { amount: number; price_rider: number },
): void {
  writeTransaction(store, {
    user_id: offer.user_id,
    type: 'WalletToWallet',
    ...amounts,
    from_id: store.rides.require(offer.ride_id).owner_id,
    to_id: offer.user_id,
    payment_method_code: 'wallet',
    ride_id: offer.ride_id,
    offer_id: offer.id,
  });
}
