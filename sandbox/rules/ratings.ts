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

/** The latest completed ride whose other side this person has not rated yet. */
export function findRideToRate(
  store: Store,
  userId: number,
): { ride_id: number; user_id: number } | undefined {
  const waiting = store.rides
    .filter((ride) => ride.state === 'completed')
    .sort((a, b) => (b.completed_at ?? '').localeCompare(a.completed_at ?? ''))
    .flatMap((ride) => {
      const carrierId = store.offers.get(ride.accepted_offer_id)?.user_id;
      if (carrierId === undefined || ![ride.owner_id, carrierId].includes(userId)) return [];
      return { ride_id: ride.id, user_id: ride.owner_id === userId ? carrierId : ride.owner_id };
    });
  return waiting.find(
    ({ ride_id }) =>
      !store.ratings.find((rating) => rating.ride_id === ride_id && rating.evaluator_id === userId),
  );
}
