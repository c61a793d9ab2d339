import { apiClient } from '@/api/apiClient';
import type { EstimateRidePayload, RideEstimate } from '@/api/records/newRide';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { WithQueryOptions } from '@/queries/queryOptions';
import { useQuery } from '@tanstack/react-query';

export const USE_ESTIMATE_RIDE_QUERY_KEY = 'USE_ESTIMATE_RIDE';

interface EstimateArguments {
  payload: EstimateRidePayload;
}

export async function queryEstimateRide({
  payload,
  t,
}: EstimateArguments & WithTranslation): Promise<RideEstimate> {
  return unwrap(await apiClient.endpoints.rides.estimateRide(payload), t);
}

/** The server's estimate of what a ride costs. */
export function useEstimateRide({ payload, options }: EstimateArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_ESTIMATE_RIDE_QUERY_KEY, { payload }],
    queryFn: () => queryEstimateRide({ payload, t }),
    ...options,
  });
}
