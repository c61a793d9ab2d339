import { z } from 'zod';
import { USER_ROLES } from '../enumerations/users';

/** Another user, as included in other records. */
export const userSummarySchema = z.object({
  id: z.int(),
  role: z.enum(USER_ROLES),
  nickname: z.string(),
  firstname: z.string(),
  /** The last name, full name and phone number are sent only to the parties of a booked ride. */
  lastname: z.string().optional(),
  full_name: z.string().optional(),
  phone: z.string().nullish(),
  business_name: z.string().nullable(),
  /** The partner whose shop publishes the user's rides. */
  api_application: z.object({ name: z.string() }).nullable(),
  avatar_key: z.string().nullable(),
  banned_at: z.string().nullable(),
  /** The average rating from 1 to 5, or null without ratings. */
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
