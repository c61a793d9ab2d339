import { z } from 'zod';
import { routeSchema } from './route';
import { userSummarySchema } from './userSummary';

/** Carriers whose saved routes match a ride. */
export const rideMatchingRoutesSchema = z.object({
  users: z.array(z.object({ rider: userSummarySchema, routes: z.array(routeSchema) })),
  total_count: z.int(),
});

export type RideMatchingRoutes = z.infer<typeof rideMatchingRoutesSchema>;
