import type { PaymentStatus } from '@/api/enumerations/payments';
import type { PayInStatus } from '@/api/records/payments';

/**
 * Merges the statuses of all payments of a checkout: a failure wins over "created", which wins over "succeeded". Without
 * any status, the checkout counts as "created".
 */
export function transformTransactionsToPaymentStatus(
  payIns: (Partial<PayInStatus> | null)[] | undefined,
): PaymentStatus {
  const statuses = (payIns ?? []).flatMap((payIn) => payIn?.status ?? []);
  const failure = statuses.findLast((status) => status !== 'created' && status !== 'succeeded');
  if (failure) return failure;
  return statuses.length > 0 && !statuses.includes('created') ? 'succeeded' : 'created';
}
