import { apiClient } from '@/api/apiClient';
import type { RideRating } from '@/api/records/rideRating';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_RIDE_RATINGS_QUERY_KEY = 'USE_RIDE_RATINGS';

export async function queryRideRatings({
  rideId,
  t,
}: { rideId: number } & WithTranslation): Promise<RideRating[]> {
  return unwrap(await apiClient.endpoints.rides.getRideRating({ rideId }), t).ratings;
}

export const useRideRatings = createRead(USE_RIDE_RATINGS_QUERY_KEY, queryRideRatings);
