import { apiClient } from '@/api/apiClient';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_RIDE_QUERY_KEY = 'USE_RIDE';

export async function queryRide({ rideId, t }: { rideId: number } & WithTranslation): Promise<Ride> {
  log('queryRide', `Fetching ride ${rideId}...`);
  const ride = unwrap(await apiClient.endpoints.rides.getRide({ rideId }), t);
  log('queryRide', `Received ride ${rideId}.`);
  return ride;
}

export const useRide = createRead(USE_RIDE_QUERY_KEY, queryRide);
