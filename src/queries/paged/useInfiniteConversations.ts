import { apiClient } from '@/api/apiClient';
import type { Mailbox } from '@/api/endpoints/conversations';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { SearchableConversationsFilter } from './filters';
import { createPagedRead, type PageArguments } from './createPagedRead';

interface ConversationsArguments {
  search?: string;
  filter?: SearchableConversationsFilter;
}

/** A conversation without its ride cannot be opened, so lists leave it out. */
export type ListedConversation = RideConversation & { ride: Ride };

export const USE_INFINITE_CONVERSATIONS_QUERY_KEY = 'USE_INFINITE_CONVERSATIONS';
export const USE_INFINITE_CONVERSATIONS_PER_PAGE = 15;

export const FILTER_TO_MAILBOX_VALUE = Object.freeze({
  all: 'index',
  inbox: 'inbox',
  unread: 'unread',
  in_progress: 'in_progress',
  awaiting_response: 'awaiting_response',
  trash: 'trash',
} as const satisfies Record<SearchableConversationsFilter, Mailbox>);

export async function queryPaginatedConversations({
  search,
  filter,
  page,
  t,
}: ConversationsArguments & PageArguments) {
  log('queryPaginatedConversations', 'Fetching paginated conversation... Current page:', page);
  const response = await apiClient.endpoints.conversations.paginateConversations({
    page,
    perPage: USE_INFINITE_CONVERSATIONS_PER_PAGE,
    search,
    mailbox: filter && FILTER_TO_MAILBOX_VALUE[filter],
  });
  const { conversations, ...data } = unwrap(response, t);
  log('queryPaginatedConversations', 'Received paginated conversations data. Page:', page);
  const hasRide = (conversation: RideConversation): conversation is ListedConversation =>
    Boolean(conversation.ride);
  return { ...data, conversations: conversations.filter(hasRide) };
}

export const useInfiniteConversations = createPagedRead(
  USE_INFINITE_CONVERSATIONS_QUERY_KEY,
  queryPaginatedConversations,
  ({ total_pages }) => total_pages,
);
