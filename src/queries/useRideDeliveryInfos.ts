import { apiClient } from '@/api/apiClient';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_RIDE_DELIVERY_INFOS_QUERY_KEY = 'USE_RIDE_DELIVERY_INFOS';

/** Returns null until the owner has entered the addresses and contacts. */
export async function queryRideDeliveryInfos({
  rideId,
  t,
}: { rideId: number } & WithTranslation): Promise<RideDeliveryInfos | null> {
  log('queryRideDeliveryInfos', `Fetching ride delivery infos for ride: ${rideId}...`);
  const data = unwrap(await apiClient.endpoints.rides.getRideDeliveryInfos({ rideId }), t);
  log('queryRideDeliveryInfos', `Received ride delivery infos for ride: ${rideId}.`);
  return data.information ?? null;
}

export const useRideDeliveryInfos = createRead(USE_RIDE_DELIVERY_INFOS_QUERY_KEY, queryRideDeliveryInfos);
