import type { RideConversation } from '@/api/records/rideConversation';
import type { PaginatedList } from '@/queries/editors/editCache';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '@/queries/paged/useInfiniteConversations';
import { USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY } from '@/queries/paged/useInfiniteRideConversations';
import { queryClient } from '@/queries/queryClient';

/** Finds a conversation in the cached lists, as a placeholder while the conversation itself loads. */
export function getListedConversation(conversationId: number): RideConversation | undefined {
  return [USE_INFINITE_CONVERSATIONS_QUERY_KEY, USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY]
    .flatMap((listsKey) =>
      queryClient.getQueriesData<PaginatedList<'conversations', RideConversation>>({ queryKey: [listsKey] }),
    )
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(({ conversations }) => conversations)
    .find(({ id }) => id === conversationId);
}
