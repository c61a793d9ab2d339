import { toFrenchDay } from '../clock';
import type { RideRecord } from '../store/records';
import type { Store } from '../store/store';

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

/** Gives money back for a ride that will not take place. */
export function refundOwner(store: Store, ride: RideRecord, amount: number): void {
  if (amount <= 0) return;
  store.users.require(ride.owner_id).balance += amount;
  store.transactions.add({
    user_id: ride.owner_id,
    type: 'Refund',
    amount,
    price_rider: null,
    from_id: null,
    to_id: ride.owner_id,
    payment_method_code: 'wallet',
    ride_id: ride.id,
    offer_id: ride.accepted_offer_id,
    created_at: store.clock.now().toISOString(),
  });
}
