import { z } from 'zod';
import { PAYMENT_METHODS, TRANSACTION_TYPES } from '../enumerations/payments';
import { offerSchema } from './offer';
import { rideSchema } from './ride';

/** A transaction of a wallet. Amounts are in cents. */
export const transactionSchema = z.object({
  id: z.int(),
  type: z.enum(TRANSACTION_TYPES),
  amount: z.int(),
  /** What the carrier receives. If set, show it instead of the amount. */
  price_rider: z.int().nullish(),
  /** The user whose wallet is debited. */
  from_id: z.int().nullable(),
  /** The user whose wallet is credited. */
  to_id: z.int().nullable(),
  payment_method_code: z.enum(PAYMENT_METHODS).nullable(),
  created_at: z.string(),
  ride: rideSchema.nullable(),
  offer: offerSchema.nullable(),
  /** The invoice can be downloaded if this and `billing_documents_available` are true. */
  has_billing_documents: z.boolean(),
  billing_documents_available: z.boolean(),
});

export type Transaction = z.infer<typeof transactionSchema>;
