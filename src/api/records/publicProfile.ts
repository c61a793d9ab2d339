import { z } from 'zod';
import { userSummarySchema } from './userSummary';

export const publicProfileSchema = z.object({
  user: userSummarySchema.extend({
    phone_verified: z.boolean(),
    email_verified: z.boolean(),
    identity_validated: z.boolean(),
  }),
  completed_rides_count: z.int(),
  completed_offers_count: z.int(),
});

export type PublicProfile = z.infer<typeof publicProfileSchema>;
