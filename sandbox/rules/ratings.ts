import { INVALID, invalidFields, notPossible } from '../refusals';
import type { OfferRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { getOtherParty } from './parties';

const MAX_RATING = 5;
const MAX_COMMENT_LENGTH = 5000;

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

/** The latest completed ride for which this user has not rated the other party yet. */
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

/** Rates the other party, once per ride and only after the delivery. */
export function rateParty(
  store: Store,
  offer: OfferRecord,
  evaluator: UserRecord,
  { rating, comment }: { rating: number | null; comment: string },
): void {
  const isRated = store.ratings.find(
    ({ ride_id, evaluator_id }) => ride_id === offer.ride_id && evaluator_id === evaluator.id,
  );
  if (offer.state !== 'completed' || isRated) throw notPossible();
  if (!rating || rating < 1 || rating > MAX_RATING) throw invalidFields({ rating: INVALID });
  if (comment === '' || comment.length > MAX_COMMENT_LENGTH) throw invalidFields({ comment: INVALID });
  store.ratings.add({
    ride_id: offer.ride_id,
    evaluator_id: evaluator.id,
    user_id: getOtherParty(store, offer, evaluator.id).id,
    rating,
    comment,
    created_at: store.clock.now().toISOString(),
  });
}
