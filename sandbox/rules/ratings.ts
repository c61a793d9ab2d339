import type { Store } from '../store/store';

export function getRatingSummary(
  store: Store,
  userId: number,
): { rate: number | null; rating_count: number } {
  const ratings = store.ratings.filter((rating) => rating.user_id === userId);
  const sum = ratings.reduce((total, { rating }) => total + rating, 0);
  return {
    rate: ratings.length > 0 ? Math.round((sum / ratings.length) * 10) / 10 : null,
    rating_count: ratings.length,
  };
}
