import { apiClient } from '@/api/apiClient';
import type { RideTracking } from '@/api/records/rideTracking';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_SELLER_TRACKING_QUERY_KEY = 'USE_SELLER_TRACKING';

export async function querySellerTracking({
  sellerTrackingNumber,
  t,
}: { sellerTrackingNumber: string } & WithTranslation): Promise<RideTracking> {
  log('querySellerTracking', 'Fetching seller tracking...', sellerTrackingNumber);
  const response = await apiClient.endpoints.tracking.getSellerTracking({ sellerTrackingNumber });
  const tracking = unwrap(response, t, (error) => {
    log('querySellerTracking', 'An error occurred.', error);
    return error;
  });
  log('querySellerTracking', 'Received seller tracking.');
  return tracking;
}

export const useSellerTracking = createRead(USE_SELLER_TRACKING_QUERY_KEY, querySellerTracking);
