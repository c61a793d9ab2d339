import type { RideConversation } from '../records/rideConversation';
import { request } from '../transport/request';
import type { ClientContext, PageArguments, RequestOptions } from '../transport/types';

/** "index" holds everything but the trash. */
export type Mailbox = 'index' | 'inbox' | 'unread' | 'in_progress' | 'awaiting_response' | 'trash';

export const createConversationsEndpoints = (context: ClientContext) => ({
  paginateConversations: (
    { mailbox = 'index', page, perPage, search }: PageArguments & { mailbox?: Mailbox; search?: string },
    options?: RequestOptions,
  ) =>
    request<{ conversations: RideConversation[]; total_pages: number }>({
      ...context,
      method: 'GET',
      url: '/conversations',
      payload: { mailbox, page, per_page: perPage, search },
      options,
    }),

  batchArchiveConversations: (conversationIds: number[], options?: RequestOptions) =>
    request({
      ...context,
      method: 'POST',
      url: '/conversations/batch_trash',
      payload: { conversation_ids: conversationIds },
      options,
    }),
});
