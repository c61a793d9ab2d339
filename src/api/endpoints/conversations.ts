import type { RideConversation } from '../records/rideConversation';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { PageArguments, RequestOptions } from '../transport/types';

/** The lists of conversations. "index" contains all except those in the trash. */
export type Mailbox = 'index' | 'inbox' | 'unread' | 'in_progress' | 'awaiting_response' | 'trash';

export const createConversationsEndpoints = defineEndpoints(({ get, post }) => ({
  paginateConversations: (
    { mailbox = 'index', page, perPage, search }: PageArguments & { mailbox?: Mailbox; search?: string },
    options?: RequestOptions,
  ) =>
    get<{ conversations: RideConversation[]; total_pages: number }>('/conversations', {
      payload: { mailbox, page, per_page: perPage, search },
      options,
    }),

  batchArchiveConversations: (conversationIds: number[], options?: RequestOptions) =>
    post('/conversations/batch_trash', { payload: { conversation_ids: conversationIds }, options }),
}));
