import { log } from '@/core/log';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '../paged/useInfiniteConversations';
import type { DataChangeKind } from './dataChangeKinds';
import { changeLatestList, refuseKind } from './editCache';
import { removeConversationFromConversations, type ConversationsList } from './listEdits';

interface ConversationChange {
  conversationId: number;
  kind: DataChangeKind;
}

export async function handleConversationChange(change: ConversationChange): Promise<void> {
  const { conversationId, kind } = change;
  log(
    'handleConversationChange',
    `Handling conversation change... Conversation id: ${conversationId}. Kind: ${kind}.`,
  );
  await setConversationInConversations(change);
}

async function setConversationInConversations({ conversationId, kind }: ConversationChange): Promise<void> {
  await changeLatestList<ConversationsList>(USE_INFINITE_CONVERSATIONS_QUERY_KEY, (list) =>
    kind === 'remove'
      ? removeConversationFromConversations(list, conversationId)
      : refuseKind('setConversationInConversations'),
  );
}
