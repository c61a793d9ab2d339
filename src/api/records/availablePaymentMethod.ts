import { z } from 'zod';
import { PAYMENT_METHODS } from '../enumerations/payments';

export const availablePaymentMethodSchema = z.object({
  id: z.enum(PAYMENT_METHODS),
  /** The instalments in any order, to be shown by `rank`. */
  payment_schedule: z.array(z.object({ rank: z.int(), date: z.string(), amount: z.int() })).nullish(),
});

export type AvailablePaymentMethod = z.infer<typeof availablePaymentMethodSchema>;
