import { z } from 'zod';

/** The latest completed ride whose other party (`user_id`) waits for a rating; empty when there is none. */
export const latestOrderWithNoRatingSchema = z.object({
  ride_id: z.int().nullish(),
  user_id: z.int().nullish(),
});

export type LatestOrderWithNoRating = z.infer<typeof latestOrderWithNoRatingSchema>;
