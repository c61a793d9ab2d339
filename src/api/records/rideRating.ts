import { z } from 'zod';
import { userSummarySchema } from './userSummary';

export const rideRatingSchema = z.object({
  id: z.int(),
  /** 1 to 5 */
  rating: z.int(),
  comment: z.string(),
  /** Who rates. */
  evaluator_id: z.int(),
  /** Who is rated. */
  user_id: z.int(),
  ride_id: z.int(),
  evaluator: userSummarySchema,
  created_at: z.string(),
});

export type RideRating = z.infer<typeof rideRatingSchema>;

/** The latest completed ride whose other party (`user_id`) waits for a rating; empty when there is none. */
export const latestOrderWithNoRatingSchema = z.object({
  ride_id: z.int().nullish(),
  user_id: z.int().nullish(),
});

export type LatestOrderWithNoRating = z.infer<typeof latestOrderWithNoRatingSchema>;
