import { z } from 'zod';
import { DELETE_ACCOUNT_REASONS } from '../enumerations/users';

export const accountDeletionCheckSchema = z.object({
  available: z.boolean(),
  /** Why not, when it is not available. */
  reason: z.enum(DELETE_ACCOUNT_REASONS).nullish(),
});

export type AccountDeletionCheck = z.infer<typeof accountDeletionCheckSchema>;
