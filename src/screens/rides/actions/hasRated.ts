import type { RideRating } from '@/api/records/rideRating';

/** Ratings that are not known count as none. */
export function hasRated(
  userId: number | undefined,
  ratings: Pick<RideRating, 'evaluator_id'>[] | undefined,
): boolean {
  return ratings?.some(({ evaluator_id }) => evaluator_id === userId) ?? false;
}
