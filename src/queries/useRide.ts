import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, QueryOptions } from './queryOptions';

interface RideArguments {
  rideId: number;
}

export const USE_RIDE_QUERY_KEY = 'USE_RIDE';

export async function queryRide({ rideId, t }: RideArguments & WithTranslation): Promise<Ride> {
  log('queryRide', `Fetching ride ${rideId}...`);
  const response = await apiClient.endpoints.rides.getRide({ rideId });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryRide', `Received ride ${rideId}.`);
  return response.data;
}

interface RideOptions extends QueryOptions {
  /** What to show until the ride itself is there. */
  placeholderData?: () => Ride | undefined;
}

export function useRide({ rideId, options }: Expected<RideArguments> & { options?: RideOptions }) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDE_QUERY_KEY, { rideId }],
    queryFn: rideId == null ? skipToken : () => queryRide({ rideId, t }),
    ...options,
  });
}
