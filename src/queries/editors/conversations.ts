import type { Message } from '@/api/records/message';
import type { RideConversation } from '@/api/records/rideConversation';
import { log } from '@/core/log';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '../paged/useInfiniteConversations';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from '../useRideConversation';
import {
  changeEntries,
  changeLatestList,
  editPages,
  without,
  type CacheChange,
  type PaginatedList,
} from './editCache';

type ConversationsList = PaginatedList<'conversations', RideConversation>;

interface ConversationChange extends CacheChange<'remove'> {
  conversationId: number;
}

export async function handleConversationChange(change: ConversationChange): Promise<void> {
  const { conversationId, kind } = change;
  log(
    'handleConversationChange',
    `Handling conversation change... Conversation id: ${conversationId}. Kind: ${kind}.`,
  );
  await setConversationInConversations(change);
}

async function setConversationInConversations({ conversationId, answer }: ConversationChange): Promise<void> {
  await changeLatestList<ConversationsList>(
    USE_INFINITE_CONVERSATIONS_QUERY_KEY,
    (list) => removeConversationFromConversations(list, conversationId),
    answer,
  );
}

interface NewMessage {
  /** The ride of the conversation. Missing for realtime events, which name only the conversation. */
  rideId?: number;
  conversationId: number;
  message: Message;
}

/** Adds a message to its cached conversation, once: the server sends it in an answer and in a realtime event. */
export async function handleNewMessage({ message, ...ids }: NewMessage): Promise<void> {
  await changeEntries<RideConversation>([USE_RIDE_CONVERSATION_QUERY_KEY, ids], (conversation) => {
    const messages = conversation.messages ?? [];
    return messages.some(({ id }) => id === message.id)
      ? conversation
      : { ...conversation, messages: [...messages, message] };
  });
}

const removeConversationFromConversations = (list: ConversationsList, conversationId: number) =>
  editPages(list, 'conversations', (conversations) => without(conversations, conversationId));
