import type { ConversationRecord } from '../store/records';
import type { Store } from '../store/store';

/** Unread messages and proposals, and one more when a proposal or a cancellation waits for an answer. */
export function countAwaiting(store: Store, conversation: ConversationRecord, userId: number): number {
  const messages = store.messages.filter(
    ({ conversation_id, author_id, read_by }) =>
      conversation_id === conversation.id && author_id !== userId && !read_by.includes(userId),
  );
  const proposals = store.proposals.filter(
    ({ offer_id, owner_id }) => offer_id === conversation.offer_id && owner_id !== userId,
  );
  const offer = store.offers.get(conversation.offer_id);
  const isAnswerAwaited =
    proposals.some(({ state }) => state === 'created') ||
    (offer?.state === 'pending_cancelled' &&
      offer.cancellation?.state === null &&
      offer.cancellation.creator_id !== userId);
  return messages.length + proposals.filter(({ is_read }) => !is_read).length + Number(isAnswerAwaited);
}

export function countConversationsAwaiting(store: Store, userId: number): number {
  return store.conversations.filter((conversation) => {
    const offer = store.offers.get(conversation.offer_id);
    const isMine = offer?.user_id === userId || store.rides.get(offer?.ride_id)?.owner_id === userId;
    return (
      isMine && !conversation.trashed_by.includes(userId) && countAwaiting(store, conversation, userId) > 0
    );
  }).length;
}
