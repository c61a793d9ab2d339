import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryClient } from '@/queries/queryClient';
import type { SocketEventCallbacks } from '@/queries/realtime/registry';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { USE_RIDE_QUERY_KEY } from '@/queries/useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from '@/queries/useRideConversation';
import { USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import { USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from '@/queries/useRideOfferProposals';
import { USE_RIDE_RATINGS_QUERY_KEY } from '@/queries/useRideRatings';
import { focusManager, type QueryKey } from '@tanstack/react-query';
import type { ConversationData } from './ConversationContext';

interface OpenConversation {
  rideId: number;
  conversationId: number;
  data: ConversationData;
}

/** Keeps an open conversation as the server has it. */
export function useConversationEvents({ rideId, conversationId, data }: OpenConversation): void {
  const { conversation, offerProposals } = data;
  const offerId = conversation?.offer_id;

  const rideKey = [USE_RIDE_QUERY_KEY, { rideId }];
  const conversationKey = [USE_RIDE_CONVERSATION_QUERY_KEY, { rideId, conversationId }];
  const proposalsKey = [USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, { rideId, offerId }];
  const reloadAll = () =>
    reload(rideKey, conversationKey, [USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }], proposalsKey, [
      USE_RIDE_RATINGS_QUERY_KEY,
      { rideId },
    ]);

  const callbacks: SocketEventCallbacks = {
    'new-message': async ({ conversation_id, message }) => {
      if (conversation_id !== conversationId) return;
      await QUERIES_MANIPULATORS.conversations.handleNewMessage({ rideId, conversationId, message });
      await reload(conversationKey);
    },
    'read-message': async ({ conversation_id }) => {
      if (conversation_id === conversationId) await reload(conversationKey, proposalsKey);
    },
    'offer-state-changed': async ({ id }) => {
      if (id === offerId) await reloadAll();
    },
    'offer-proposal-state-changed': async ({ id }) => {
      if (offerProposals?.some((proposal) => proposal.id === id)) await reloadAll();
    },
    'new-offer-proposal': async ({ offer_proposal }) => {
      if (offer_proposal.offer_id === offerId) await reloadAll();
    },
    'ride-state-changed': async ({ id }) => {
      if (id === rideId) await reload(rideKey);
    },
  };
  useSocketEventsListener({ callbacks });
}

/** While the app is away that waits: nobody reads what is loaded then. */
async function reload(...queryKeys: QueryKey[]): Promise<void> {
  const refetchType = focusManager.isFocused() ? 'active' : 'none';
  await Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey, refetchType })));
}
