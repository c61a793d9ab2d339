import type { OfferState } from '../../src/api/enumerations/offers';
import { OK } from '../http/exchange';
import { isList, toFields } from '../http/fields';
import { notEntitled } from '../refusals';
import { countAwaiting, listConversations, markRead, sendMessage, trash } from '../rules/conversations';
import { getOtherParty } from '../rules/parties';
import type { ConversationRecord } from '../store/records';
import { simplify } from '../texts';
import { viewConversation } from '../views/conversations';
import { viewMessage } from '../views/messages';
import { viewUserSummary } from '../views/users';
import { operation, type PersonCall, type RideCall } from './operation';
import { countPages, takePage } from './paging';

/** The mailboxes that show a conversation, by the state of its offer. "unread" and "trash" do not depend on it. */
const MAILBOXES: Record<OfferState, string[]> = {
  without_price: ['inbox', 'awaiting_response'],
  created: ['inbox', 'awaiting_response'],
  waiting_for_payment: ['inbox'],
  accepted: ['inbox', 'in_progress'],
  pending_cancelled: ['inbox', 'in_progress'],
  completed: ['inbox'],
  cancelled: [],
  rejected: [],
};
const MAILBOXES_BY_OFFER = Object.values(MAILBOXES).flat();

export const conversationOperations = [
  operation('GET /conversations', 'U', (call) => {
    const conversations = findConversations(call).sort((a, b) =>
      b.last_activity_at.localeCompare(a.last_activity_at),
    );
    return {
      conversations: takePage(conversations, call.query).map((item) => viewConversation(call.viewer, item)),
      total_pages: countPages(conversations, call.query),
    };
  }),

  operation('POST /conversations/batch_trash', 'U', ({ store, user, body }) => {
    const ids = isList(body.conversation_ids) ? body.conversation_ids.map(Number) : [];
    const own = listConversations(store, user.id);
    const chosen = ids.map((id) => own.find((conversation) => conversation.id === id));
    if (chosen.includes(undefined)) throw notEntitled();
    for (const conversation of chosen) if (conversation) trash(conversation, user.id);
    return OK;
  }),

  operation('GET /rides/:rideId/conversations', 'O', ({ store, ride, viewer, query }) => {
    const conversations = store.conversations
      .filter(({ offer_id }) => store.offers.require(offer_id).ride_id === ride.id)
      .sort((a, b) => b.created_at.localeCompare(a.created_at));
    return {
      conversations: takePage(conversations, query).map((item) => viewConversation(viewer, item)),
      total_pages: countPages(conversations, query),
      total_count: conversations.length,
    };
  }),

  operation('GET /rides/:rideId/conversations/:conversationId', 'P', (call) => {
    const conversation = getConversation(call);
    // Build the answer before marking messages as read: the app shows which ones were new.
    const view = viewConversation(call.viewer, conversation);
    if (!call.user.banned_at) call.send(markRead(call.store, conversation, call.user.id));
    return view;
  }),

  operation('POST /rides/:rideId/conversations/:conversationId/messages', 'P', (call) => {
    const { body } = toFields(call.body.message);
    const text = typeof body === 'string' ? body : '';
    const { message, events } = sendMessage(call.store, call.offer, call.user, text);
    call.send(events);
    return viewMessage(call.viewer, message);
  }),

  operation('DELETE /rides/:rideId/conversations/:conversationId/trash', 'P', (call) => {
    trash(getConversation(call), call.user.id);
    return OK;
  }),

  operation('POST /rides/:rideId/conversations/:conversationId/report', 'P', () => OK),
];

function getConversation({ store, params }: RideCall): ConversationRecord {
  return store.conversations.require(Number(params.conversationId));
}

/** The caller's conversations in the query's mailbox whose other person or ride title contains the `search` text. */
function findConversations({ store, user, viewer, query }: PersonCall): ConversationRecord[] {
  const mailbox = query.get('mailbox') ?? 'index';
  const search = simplify(query.get('search')?.trim() ?? '');
  return listConversations(store, user.id).filter((conversation) => {
    const offer = store.offers.require(conversation.offer_id);
    const isTrashed = conversation.trashed_by.includes(user.id);
    if (isTrashed !== (mailbox === 'trash')) return false;
    if (mailbox === 'unread' && countAwaiting(store, conversation, user.id) === 0) return false;
    if (MAILBOXES_BY_OFFER.includes(mailbox) && !MAILBOXES[offer.state].includes(mailbox)) return false;
    const { nickname, full_name, business_name, api_application } = viewUserSummary(
      viewer,
      getOtherParty(store, offer, user.id),
      offer,
    );
    const { title } = store.rides.require(offer.ride_id);
    const names = [nickname, full_name, business_name, api_application?.name, title];
    return simplify(names.filter(Boolean).join('\n')).includes(search);
  });
}
