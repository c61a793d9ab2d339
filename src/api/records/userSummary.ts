import { z } from 'zod';
import { USER_ROLES } from '../enumerations/users';

/** Another person, as found inside other records. */
export const userSummarySchema = z.object({
  id: z.int(),
  role: z.enum(USER_ROLES),
  nickname: z.string(),
  firstname: z.string(),
  /** The last name, the full name and the phone number are for the parties of a booked ride. */
  lastname: z.string().optional(),
  full_name: z.string().optional(),
  phone: z.string().nullish(),
  business_name: z.string().nullable(),
  /** The partner through whose interface the person publishes. */
  api_application: z.object({ name: z.string() }).nullable(),
  avatar_key: z.string().nullable(),
  banned_at: z.string().nullable(),
  /** Out of 5, null until somebody has rated. */
  rate: z.number().nullable(),
  rating_count: z.int(),
  last_sign_in_at: z.string().nullable(),
});

export type UserSummary = z.infer<typeof userSummarySchema>;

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
