import type { PaymentStatus } from '@/api/enumerations/payments';
import type { PayInStatus } from '@/api/records/payments';

/**
 * One status for all payments of a checkout: a failure outranks what is undecided, and that a success. As long as none
 * has a status, nothing is decided.
 */
export function transformTransactionsToPaymentStatus(
  payIns: (Partial<PayInStatus> | null)[] | undefined,
): PaymentStatus {
  const statuses = (payIns ?? []).flatMap((payIn) => payIn?.status ?? []);
  const failure = statuses.findLast((status) => status !== 'created' && status !== 'succeeded');
  if (failure) return failure;
  return statuses.length > 0 && !statuses.includes('created') ? 'succeeded' : 'created';
}
