import { z } from 'zod';
import { userSummarySchema } from './userSummary';

export const rideRatingSchema = z.object({
  id: z.int(),
  /** From 1 to 5. */
  rating: z.int(),
  comment: z.string(),
  /** The user who wrote the rating. */
  evaluator_id: z.int(),
  /** The user who is rated. */
  user_id: z.int(),
  ride_id: z.int(),
  evaluator: userSummarySchema,
  created_at: z.string(),
});

export type RideRating = z.infer<typeof rideRatingSchema>;

/**
 * The latest completed ride that the current user has not rated, and `user_id` of the other party. Empty if there is
 * none.
 */
export const latestOrderWithNoRatingSchema = z.object({
  ride_id: z.int().nullish(),
  user_id: z.int().nullish(),
});

export type LatestOrderWithNoRating = z.infer<typeof latestOrderWithNoRatingSchema>;
