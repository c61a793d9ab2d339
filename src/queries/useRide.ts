import { apiClient } from '@/api/apiClient';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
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
  const ride = unwrap(await apiClient.endpoints.rides.getRide({ rideId }), t);
  log('queryRide', `Received ride ${rideId}.`);
  return ride;
}

interface RideOptions extends QueryOptions {
  /** The ride to show until its own record has loaded. */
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
