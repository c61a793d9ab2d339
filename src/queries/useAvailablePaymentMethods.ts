import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse, RefusedRequestError } from '@/api/getErrorFromResponse';
import type { AvailablePaymentMethod } from '@/api/records/payments';
import { log } from '@/core/log';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from './queryOptions';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

export const USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY = 'USE_AVAILABLE_PAYMENT_METHODS';

export async function queryAvailablePaymentMethods({
  rideId,
  offerId,
  t,
}: OfferArguments & { t: Translate<'rides'> }): Promise<AvailablePaymentMethod[]> {
  log(
    'queryAvailablePaymentMethods',
    `Fetching available payment methods for ride: ${rideId}, offer: ${offerId}...`,
  );
  const response = await apiClient.endpoints.checkout.getOfferAvailablePaymentMethods({ rideId, offerId });
  if (!response.ok) {
    const reason = t.optional(`book.steps.payment.fields.payment.errorCodes.${response.data.code}`);
    throw reason ? new RefusedRequestError(reason, response.status) : getErrorFromResponse(response, t);
  }
  log('queryAvailablePaymentMethods', 'Received payment methods');
  return response.data.payment_methods_available;
}

export function useAvailablePaymentMethods({ rideId, offerId, options }: OfferArguments & WithQueryOptions) {
  const { t } = useTranslation('rides');
  return useQuery({
    queryKey: [USE_AVAILABLE_PAYMENT_METHODS_QUERY_KEY, { rideId, offerId }],
    queryFn: () => queryAvailablePaymentMethods({ rideId, offerId, t }),
    retry: false,
    // A coupon changes the payment methods and the instalments: load them again at each visit.
    gcTime: 0,
    ...options,
  });
}
