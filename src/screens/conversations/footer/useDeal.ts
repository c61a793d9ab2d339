import { useConversationContext } from '../ConversationContext';

/** For the content of a conversation, which is there only once the ride and the offer are. */
export function useDeal() {
  const { ride, offer, ...conversation } = useConversationContext();
  if (!ride || !offer) throw new Error('[useDeal] There is no deal before its ride and offer have loaded.');
  return { ...conversation, ride, offer, isOwner: conversation.currentUserRelationToRide === 'owner' };
}
