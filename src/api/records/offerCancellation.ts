import { z } from 'zod';
import {
  CANCELLATION_STATES,
  OWNER_CANCELLATION_REASONS,
  PRE_PAID_OWNER_CANCELLATION_REASONS,
  PRE_PAID_RIDER_CANCELLATION_REASONS,
  RIDER_CANCELLATION_REASON,
} from '../enumerations/cancellations';

/** What each party gets and pays when a booked ride is cancelled, in cents. */
const cancellationAmountsSchema = z.object({
  ride_owner_refund_amount: z.int(),
  ride_owner_refund_fees: z.int(),
  rider_compensation_amount: z.int(),
  rider_compensation_fees: z.int(),
});

export const offerCancellationSchema = cancellationAmountsSchema.extend({
  id: z.int(),
  /** The other party's answer to the cancellation, null until there is one. */
  state: z.enum(CANCELLATION_STATES).nullable(),
  creator_id: z.int(),
  reason: z.object({
    humanize_cancel_reason: z.string(),
    /** The hours that the other party has to answer. */
    validation_time: z.number(),
  }),
  is_late: z.boolean(),
  /** When the other party's time to answer began. */
  waiting_validation_at: z.string(),
});

export type OfferCancellation = z.infer<typeof offerCancellationSchema>;

export const cancellationReasonSchema = cancellationAmountsSchema.extend({
  id: z.enum([
    ...OWNER_CANCELLATION_REASONS,
    ...RIDER_CANCELLATION_REASON,
    ...PRE_PAID_OWNER_CANCELLATION_REASONS,
    ...PRE_PAID_RIDER_CANCELLATION_REASONS,
  ]),
  humanize_cancel_reason: z.string(),
  is_late: z.boolean(),
  'can_republish_ride?': z.boolean(),
  'can_delete_ride?': z.boolean(),
});

export type CancellationReason = z.infer<typeof cancellationReasonSchema>;
