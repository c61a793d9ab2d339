import type { RideTracking } from '../records/rideTracking';
import { path } from '../transport/path';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

export const createTrackingEndpoints = (context: ClientContext) => ({
  getSellerTracking: ({ sellerTrackingNumber }: { sellerTrackingNumber: string }, options?: RequestOptions) =>
    request<RideTracking>({
      ...context,
      method: 'GET',
      url: path`/rides/seller_tracking/${sellerTrackingNumber}`,
      options,
    }),
});
