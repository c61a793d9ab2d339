import { toFrenchDay } from '../clock';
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
