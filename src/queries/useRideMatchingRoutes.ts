import { apiClient } from '@/api/apiClient';
import type { RideMatchingRoutes } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

/** Despite its name, this query holds the carriers whose saved routes match the ride. */
export const USE_RIDE_OFFERS_QUERY_KEY = 'USE_RIDE_OFFERS';

export async function queryRideMatchingRoutes({
  rideId,
  t,
}: { rideId: number } & WithTranslation): Promise<RideMatchingRoutes> {
  return unwrap(await apiClient.endpoints.rides.getRideMatchingRoutes({ rideId }), t);
}

export const useRideMatchingRoutes = createRead(USE_RIDE_OFFERS_QUERY_KEY, queryRideMatchingRoutes);
