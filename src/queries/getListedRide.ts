import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { InfiniteData } from '@tanstack/react-query';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from './paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_OFFERS_QUERY_KEY } from './paged/useInfiniteRiderOffers';
import { queryClient } from './queryClient';
import {
  USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY,
  USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
} from './ridesSearch/useInfiniteSearchRides';
import { useRide } from './useRide';

type ListPage = { rides?: Ride[]; offers?: Offer[] };

const LISTS: unknown[] = [
  USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
  USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY,
  USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY,
  USE_INFINITE_OFFERS_QUERY_KEY,
];

/**
 * Finds a ride in the cached lists, latest list first, so that its page can render before the ride itself has loaded.
 */
export function getListedRide(rideId: number): Ride | undefined {
  const lists = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ queryKey }) => LISTS.includes(queryKey[0]) })
    .sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);

  for (const { state } of lists) {
    for (const { rides, offers } of (state.data as InfiniteData<ListPage> | undefined)?.pages ?? []) {
      const ride =
        rides?.find(({ id }) => id === rideId) ?? offers?.find(({ ride_id }) => ride_id === rideId)?.ride;
      if (ride) return ride;
    }
  }
  return undefined;
}

/** Reads a ride, and returns its copy from a list until the ride has loaded or if it cannot be loaded. */
export function useRideOrListed(rideId: number) {
  const query = useRide({ rideId });
  return { ride: query.data ?? getListedRide(rideId), query };
}
