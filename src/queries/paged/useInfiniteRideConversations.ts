import { apiClient } from '@/api/apiClient';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { InfiniteData } from '@tanstack/react-query';
import { createPagedRead, type PageArguments } from './createPagedRead';
import { flattenInfiniteData } from './pages';

export const USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY = 'USE_INFINITE_RIDE_CONVERSATIONS';
const USE_INFINITE_RIDE_CONVERSATIONS_PER_PAGE = 10;

export async function queryPaginatedRideConversations({
  rideId,
  page,
  t,
}: { rideId: number } & PageArguments) {
  log('queryPaginatedRideConversations', 'Fetching paginated ride conversation... Current page:', page);
  const response = await apiClient.endpoints.rides.paginateRideConversations({
    page,
    perPage: USE_INFINITE_RIDE_CONVERSATIONS_PER_PAGE,
    rideId,
  });
  const data = unwrap(response, t);
  log('queryPaginatedRideConversations', 'Received paginated ride conversations data. Page:', page);
  return data;
}

/** The owner's conversations with carriers about one ride. */
export const useInfiniteRideConversations = createPagedRead(
  USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY,
  queryPaginatedRideConversations,
  ({ total_pages }) => total_pages,
);

/**
 * Returns the newest conversations first. Of two that began at the same instant, the one with the booked carrier comes
 * first.
 */
export function flattenInfiniteRideConversations(
  data: InfiniteData<{ conversations: RideConversation[] }> | undefined,
): RideConversation[] {
  const isAccepted = ({ offer_state }: RideConversation) => Number(offer_state === 'accepted');
  return flattenInfiniteData(data, 'conversations').sort(
    (one, other) =>
      Date.parse(other.created_at) - Date.parse(one.created_at) || isAccepted(other) - isAccepted(one),
  );
}
