import { apiClient } from '@/api/apiClient';
import type { PaymentStatus } from '@/api/enumerations/payments';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import type { PayInStatus } from '@/api/records/payments';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { queryRideOffer } from '@/queries/useRideOffer';
import { useQuery } from '@tanstack/react-query';
import { transformTransactionsToPaymentStatus } from './transformTransactionsToPaymentStatus';

const POLLING_INTERVAL = 1000;

export const USE_PAYMENT_STATUS_QUERY_KEY = 'USE_PAYMENT_STATUS';

interface PaymentArguments {
  rideId: number;
  offerId: number;
  transactionIds: string[];
}

export async function queryPaymentStatus({
  transactionIds,
  t,
  ...offer
}: PaymentArguments & WithTranslation): Promise<PayInStatus[]> {
  log('queryPaymentStatus', 'Fetching payment status...', transactionIds);
  if (transactionIds.length === 0) {
    return [{ status: getStatusFromOffer(await queryRideOffer({ ...offer, t })) }];
  }
  const response = await apiClient.endpoints.transactions.getPaymentStatus({ transactionIds });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryPaymentStatus', 'Received payment status.');
  return response.data;
}

/** The answer that named the payments was lost. */
function getStatusFromOffer({ state }: Offer): PaymentStatus {
  if (state === 'waiting_for_payment') return 'created';
  return state === 'accepted' ? 'succeeded' : 'failed';
}

/** Asks once a second until the payment has succeeded, and never gives up. */
export function usePaymentStatus({ isPolling, ...payment }: PaymentArguments & { isPolling: boolean }) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_PAYMENT_STATUS_QUERY_KEY, payment],
    queryFn: () => queryPaymentStatus({ ...payment, t }),
    enabled: isPolling,
    retry: true,
    retryDelay: waitingTime(POLLING_INTERVAL),
    refetchInterval: ({ state }) =>
      transformTransactionsToPaymentStatus(state.data) !== 'succeeded' && waitingTime(POLLING_INTERVAL),
  });
}
