import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { queryClient } from './queryClient';
import { USE_RIDE_QUERY_KEY } from './useRide';
import { USE_RIDE_OFFER_QUERY_KEY } from './useRideOffer';

export function getCachedRide(rideId: number): Ride | undefined {
  return queryClient.getQueryData([USE_RIDE_QUERY_KEY, { rideId }]);
}

export function getCachedOffer(ids: { rideId: number; offerId: number }): Offer | undefined {
  return queryClient.getQueryData([USE_RIDE_OFFER_QUERY_KEY, ids]);
}

/** By entity: functions that read the cache once. They send no request and do not subscribe to changes. */
export const QUERIES_GETTERS = {
  rides: { getCachedRide },
  offers: { getCachedOffer },
};
