import { apiClient } from '@/api/apiClient';
import type { EstimateRidePayload, RideEstimate } from '@/api/records/newRide';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from '@/queries/createRead';

export const USE_ESTIMATE_RIDE_QUERY_KEY = 'USE_ESTIMATE_RIDE';

export async function queryEstimateRide({
  payload,
  t,
}: { payload: EstimateRidePayload } & WithTranslation): Promise<RideEstimate> {
  return unwrap(await apiClient.endpoints.rides.estimateRide(payload), t);
}

/** The server's estimate of what a ride costs. */
export const useEstimateRide = createRead(USE_ESTIMATE_RIDE_QUERY_KEY, queryEstimateRide);
