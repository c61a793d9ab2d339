import { countAwaiting } from '../rules/conversations';
import { getOtherParty } from '../rules/parties';
import type { ConversationRecord } from '../store/records';
import { viewMessage } from './messages';
import { viewRide } from './rides';
import { viewUserSummary } from './users';
import type { Viewer } from './viewer';

export function viewConversation(viewer: Viewer, conversation: ConversationRecord) {
  const { store, user } = viewer;
  const offer = store.offers.require(conversation.offer_id);
  const receivers = [getOtherParty(store, offer, user.id), store.users.require(user.id)];
  return {
    id: conversation.id,
    offer_id: offer.id,
    ride: viewRide(viewer, store.rides.require(offer.ride_id)),
    receivers: receivers.map((receiver) => viewUserSummary(viewer, receiver, offer)),
    messages: store.messages
      .filter(({ conversation_id }) => conversation_id === conversation.id)
      .map((message) => viewMessage(viewer, message)),
    actions_needed_or_unread_messages_count: countAwaiting(store, conversation, user.id),
    offer_state: offer.state,
    offer_price: offer.price,
    last_activity_at: conversation.last_activity_at,
    created_at: conversation.created_at,
  };
}
