import type { RideTracking } from '../records/rideTracking';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { RequestOptions } from '../transport/types';

export const createTrackingEndpoints = defineEndpoints(({ get }) => ({
  getSellerTracking: ({ sellerTrackingNumber }: { sellerTrackingNumber: string }, options?: RequestOptions) =>
    get<RideTracking>(path`/rides/seller_tracking/${sellerTrackingNumber}`, { options }),
}));
