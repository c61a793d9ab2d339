import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from '@/queries/paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '@/queries/paged/useInfiniteRiderOffers';
import { queryClient } from '@/queries/queryClient';
import type { SocketEventCallbacks } from '@/queries/realtime/registry';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { USE_OFFERS_SUMMARY_QUERY_KEY } from '@/queries/useOffersSummary';
import { USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import { USE_RIDES_SUMMARY_QUERY_KEY } from '@/queries/useRidesSummary';
import type { QueryKey } from '@tanstack/react-query';

const LISTS: QueryKey[] = [
  [USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY],
  [USE_RIDES_SUMMARY_QUERY_KEY],
  [USE_INFINITE_OFFERS_QUERY_KEY],
  [USE_OFFERS_SUMMARY_QUERY_KEY],
];

const CALLBACKS: SocketEventCallbacks = {
  'ride-state-changed': ({ id }) => reload(...LISTS, [USE_RIDE_OFFER_QUERY_KEY, { rideId: id }]),
  'offer-state-changed': ({ id }) => reload(...LISTS, [USE_RIDE_OFFER_QUERY_KEY, { offerId: id }]),
  'new-conversation': () => reload(...LISTS),
};

/** The tab stays open behind the others: what the other side does to a ride changes its card there too. */
export function useOwnRidesEvents(): void {
  useSocketEventsListener({ callbacks: CALLBACKS });
}

async function reload(...queryKeys: QueryKey[]): Promise<void> {
  await Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}
