import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type {
  ConversationRecord,
  MessageRecord,
  OfferRecord,
  RideRecord,
  UserRecord,
} from '../store/records';
import type { Store } from '../store/store';
import { isOpen } from './offers';
import { getOtherParty, getParties, refuseBanned } from './parties';

const MAX_MESSAGE_LENGTH = 5000;

/** Finds the conversation of an offer, which is created with the offer. */
export function getConversation(store: Store, offer: OfferRecord): ConversationRecord {
  const conversation = store.conversations.find(({ offer_id }) => offer_id === offer.id);
  if (!conversation) throw new Error(`Offer ${offer.id} has no conversation.`);
  return conversation;
}

export function openConversation(store: Store, offer: OfferRecord): ConversationRecord {
  const now = store.clock.now().toISOString();
  return store.conversations.add({
    offer_id: offer.id,
    trashed_by: [],
    last_activity_at: now,
    created_at: now,
  });
}

export function sendMessage(
  store: Store,
  offer: OfferRecord,
  author: UserRecord,
  text: string,
): { message: MessageRecord; events: MarketEvent[] } {
  checkMessage(text);
  if (isClosed(store.rides.require(offer.ride_id))) throw notPossible();
  const receiver = getOtherParty(store, offer, author.id);
  refuseBanned(receiver);
  const message = addMessage(store, getConversation(store, offer), author.id, text);
  return { message, events: [{ event: 'new-message', message_id: message.id, to: [receiver.id] }] };
}

/** Sends a system message to both parties. */
export function announce(store: Store, offer: OfferRecord, html: string): MarketEvent[] {
  const message = addMessage(store, getConversation(store, offer), null, html);
  return [{ event: 'new-message', message_id: message.id, to: getParties(store, offer) }];
}

export function checkMessage(text: string): void {
  if (text === '' || text.length > MAX_MESSAGE_LENGTH) throw invalidFields({ message: INVALID });
}

function isClosed(ride: RideRecord): boolean {
  return ride.is_automatic || ride.api_application !== null || ['removed', 'completed'].includes(ride.state);
}

export function addMessage(
  store: Store,
  conversation: ConversationRecord,
  authorId: number | null,
  text: string,
): MessageRecord {
  showActivity(store, conversation);
  return store.messages.add({
    conversation_id: conversation.id,
    author_id: authorId,
    message: text,
    read_by: authorId === null ? [] : [authorId],
    created_at: conversation.last_activity_at,
  });
}

/** Moves a conversation to the top of both people's lists, also out of the trash. */
export function showActivity(store: Store, conversation: ConversationRecord): void {
  conversation.last_activity_at = store.clock.now().toISOString();
  conversation.trashed_by = [];
}

/**
 * Marks the messages and proposals of a conversation as read. Returns an event only if something was unread: apps
 * refetch the conversation at each event.
 */
export function markRead(store: Store, conversation: ConversationRecord, userId: number): MarketEvent[] {
  const messages = findUnreadMessages(store, conversation, userId);
  const proposals = findUnreadProposals(store, conversation, userId);
  if (messages.length + proposals.length === 0) return [];
  for (const message of messages) message.read_by.push(userId);
  for (const proposal of proposals) proposal.is_read = true;
  const to = getParties(store, store.offers.require(conversation.offer_id));
  return [{ event: 'read-message', conversation_id: conversation.id, to }];
}

export function trash(conversation: ConversationRecord, userId: number): void {
  if (!conversation.trashed_by.includes(userId)) conversation.trashed_by.push(userId);
}

/** Counts unread messages and proposals, plus one if a proposal or a cancellation waits for this user's answer. */
export function countAwaiting(store: Store, conversation: ConversationRecord, userId: number): number {
  const offer = store.offers.require(conversation.offer_id);
  const isAnswerAwaited =
    (isOpen(offer) &&
      store.proposals
        .filter(({ offer_id, owner_id }) => offer_id === offer.id && owner_id !== userId)
        .some(({ state }) => state === 'created')) ||
    (offer.state === 'pending_cancelled' &&
      offer.cancellation?.state === null &&
      offer.cancellation.creator_id !== userId);
  return (
    findUnreadMessages(store, conversation, userId).length +
    findUnreadProposals(store, conversation, userId).length +
    Number(isAnswerAwaited)
  );
}

export function countConversationsAwaiting(store: Store, userId: number): number {
  return listConversations(store, userId).filter(
    (conversation) =>
      !conversation.trashed_by.includes(userId) && countAwaiting(store, conversation, userId) > 0,
  ).length;
}

/** All conversations of a user, trashed ones included. */
export function listConversations(store: Store, userId: number): ConversationRecord[] {
  return store.conversations.filter(({ offer_id }) =>
    getParties(store, store.offers.require(offer_id)).includes(userId),
  );
}

function findUnreadMessages(store: Store, { id }: ConversationRecord, userId: number) {
  return store.messages.filter(
    ({ conversation_id, author_id, read_by }) =>
      conversation_id === id && author_id !== userId && !read_by.includes(userId),
  );
}

function findUnreadProposals(store: Store, { offer_id }: ConversationRecord, userId: number) {
  return store.proposals.filter(
    (proposal) => proposal.offer_id === offer_id && proposal.owner_id !== userId && !proposal.is_read,
  );
}
