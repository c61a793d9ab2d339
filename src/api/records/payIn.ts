import { z } from 'zod';
import { MANGOPAY_PAYMENTS, PAYMENT_METHODS, PAYMENT_STATUSES } from '../enumerations/payments';

/** One payment begun by a charge. */
export const payInSchema = z.object({
  id: z.int(),
  payment_method_code: z.enum(PAYMENT_METHODS),
  /** The payment provider's own record. */
  mangopay_json: z
    .object({
      PaymentType: z.enum(MANGOPAY_PAYMENTS).nullish(),
      /** The bank's page, when the bank wants to ask the card holder. */
      SecureModeRedirectURL: z.string().nullish(),
    })
    .nullish(),
  /** The page for payment in instalments. */
  floa_redirection_url: z.string().nullish(),
});

export type PayIn = z.infer<typeof payInSchema>;

export const payInStatusSchema = z.object({ status: z.enum(PAYMENT_STATUSES) });

export type PayInStatus = z.infer<typeof payInStatusSchema>;
