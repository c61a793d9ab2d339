import { z } from 'zod';
import {
  OWNER_CANCELLATION_REASONS,
  PRE_PAID_OWNER_CANCELLATION_REASONS,
  PRE_PAID_RIDER_CANCELLATION_REASONS,
  RIDER_CANCELLATION_REASON,
} from '../enumerations/cancellations';
import { cancellationAmountsSchema } from './offerCancellation';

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
