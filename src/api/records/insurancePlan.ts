import { z } from 'zod';

export const insurancePlanSchema = z.object({
  id: z.int(),
  /** Cents. */
  price: z.int(),
  /** What it covers, in whole euros. */
  max: z.number(),
});

export type InsurancePlan = z.infer<typeof insurancePlanSchema>;
