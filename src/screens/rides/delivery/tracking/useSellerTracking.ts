import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { RideTracking } from '@/api/records/rideTracking';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { Expected, WithQueryOptions } from '@/queries/queryOptions';
import { skipToken, useQuery } from '@tanstack/react-query';

interface TrackingArguments {
  sellerTrackingNumber: string;
}

export const USE_SELLER_TRACKING_QUERY_KEY = 'USE_SELLER_TRACKING';

export async function querySellerTracking({
  sellerTrackingNumber,
  t,
}: TrackingArguments & WithTranslation): Promise<RideTracking> {
  log('querySellerTracking', 'Fetching seller tracking...', sellerTrackingNumber);
  const response = await apiClient.endpoints.tracking.getSellerTracking({ sellerTrackingNumber });
  if (!response.ok) {
    const error = getErrorFromResponse(response, t);
    log('querySellerTracking', 'An error occurred.', error);
    throw error;
  }
  log('querySellerTracking', 'Received seller tracking.');
  return response.data;
}

export function useSellerTracking({
  sellerTrackingNumber,
  options,
}: Expected<TrackingArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_SELLER_TRACKING_QUERY_KEY, { sellerTrackingNumber }],
    queryFn: sellerTrackingNumber ? () => querySellerTracking({ sellerTrackingNumber, t }) : skipToken,
    ...options,
  });
}
