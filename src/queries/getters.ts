import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { Route } from '@/api/records/route';
import { queryClient } from './queryClient';
import { USE_RIDE_QUERY_KEY } from './useRide';
import { USE_RIDE_OFFER_QUERY_KEY } from './useRideOffer';
import { USE_ROUTE_QUERY_KEY } from './useRoute';

function getCachedRide(rideId: number): Ride | undefined {
  return queryClient.getQueryData([USE_RIDE_QUERY_KEY, { rideId }]);
}

function getCachedOffer(ids: { rideId: number; offerId: number }): Offer | undefined {
  return queryClient.getQueryData([USE_RIDE_OFFER_QUERY_KEY, ids]);
}

function getCachedRoute(routeId: number): Route | undefined {
  return queryClient.getQueryData([USE_ROUTE_QUERY_KEY, { routeId }]);
}

/** By entity: functions that read the cache once. They send no request and do not subscribe to changes. */
export const QUERIES_GETTERS = {
  rides: { getCachedRide },
  offers: { getCachedOffer },
  routes: { getCachedRoute },
};
