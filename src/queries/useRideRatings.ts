import { apiClient } from '@/api/apiClient';
import type { RideRating } from '@/api/records/rideRating';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, WithQueryOptions } from './queryOptions';

interface RideArguments {
  rideId: number;
}

export const USE_RIDE_RATINGS_QUERY_KEY = 'USE_RIDE_RATINGS';

export async function queryRideRatings({
  rideId,
  t,
}: RideArguments & WithTranslation): Promise<RideRating[]> {
  return unwrap(await apiClient.endpoints.rides.getRideRating({ rideId }), t).ratings;
}

export function useRideRatings({ rideId, options }: Expected<RideArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDE_RATINGS_QUERY_KEY, { rideId }],
    queryFn: rideId == null ? skipToken : () => queryRideRatings({ rideId, t }),
    ...options,
  });
}
