import { useConversationContext } from '../ConversationContext';

/** The records of the conversation, for components that render only once its ride and offer have loaded. */
export function useDeal() {
  const { ride, offer, ...conversation } = useConversationContext();
  if (!ride || !offer) throw new Error('[useDeal] There is no deal before its ride and offer have loaded.');
  return { ...conversation, ride, offer, isOwner: conversation.currentUserRelationToRide === 'owner' };
}
