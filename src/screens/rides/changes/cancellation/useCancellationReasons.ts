import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { CancellationReason } from '@/api/records/offerCancellation';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { WithQueryOptions } from '@/queries/queryOptions';
import { useQuery } from '@tanstack/react-query';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

export const GET_CANCELLATION_REASONS_KEY = 'GET_CANCELLATION_REASONS_KEY';

export async function queryCancellationReasons({
  t,
  ...ids
}: OfferArguments & WithTranslation): Promise<CancellationReason[]> {
  log('queryCancellationReasons', 'Fetching cancellation reasons...');
  const response = await apiClient.endpoints.rides.getCancellationReasons(ids);
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryCancellationReasons', 'Received cancellation reasons.');
  return response.data.reasons_available;
}

/** Why the user may cancel a booked delivery, and what each reason would cost. */
export function useCancellationReasons({ rideId, offerId, options }: OfferArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [GET_CANCELLATION_REASONS_KEY, { rideId, offerId }],
    queryFn: () => queryCancellationReasons({ rideId, offerId, t }),
    ...options,
  });
}
