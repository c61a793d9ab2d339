import type { RideRating } from '@/api/records/rideRating';

/** Whether the user has reviewed the ride. False while the ratings load. */
export function hasRated(
  userId: number | undefined,
  ratings: Pick<RideRating, 'evaluator_id'>[] | undefined,
): boolean {
  return ratings?.some(({ evaluator_id }) => evaluator_id === userId) ?? false;
}
