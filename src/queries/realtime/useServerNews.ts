import { messageSchema } from '@/api/records/message';
import { QUERIES_MANIPULATORS } from '../editors/manipulators';
import { invalidate } from '../invalidate';
import {
  invalidateConversation,
  invalidateRide,
  invalidateRides,
  invalidateRidesSearch,
  invalidateRoutesRidesSearch,
  invalidateWallet,
} from '../invalidators';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from '../useRideConversation';
import type { SocketEventCallbacks } from './registry';
import { useSocketEventsListener } from './useSocketEventsListener';

/**
 * What each event invalidates. Events about offers and proposals do not name the ride, so they invalidate all rides.
 */
const CHANGES: Required<Omit<SocketEventCallbacks, 'user-banned'>> = {
  'ride-state-changed': ({ id }) => {
    // Refetch the searches too: they find only rides without a carrier, so this change may add or remove the ride.
    void invalidateRidesSearch();
    void invalidateRoutesRidesSearch();
    invalidateRide({ rideId: id });
  },
  'offer-state-changed': invalidateRides,
  'new-offer-proposal': invalidateRides,
  'offer-proposal-state-changed': invalidateRides,
  // A ride's record contains the number of its conversations, so it has changed too.
  'new-conversation': invalidateRides,
  'payout-succeed': invalidateWallet,
  'payout-failed': invalidateWallet,
  'read-message': ({ conversation_id }) => invalidateConversation({ conversationId: conversation_id }),
  'new-message': async ({ conversation_id: conversationId, message }) => {
    // Cache only complete messages. Others are loaded with their conversation.
    if (messageSchema.safeParse(message).success)
      await QUERIES_MANIPULATORS.conversations.handleNewMessage({ conversationId, message });
    invalidateConversation({ conversationId });
  },
  // A notification may open the app on a conversation. Load the messages that arrived before the connection.
  connected: () => void invalidate(USE_RIDE_CONVERSATION_QUERY_KEY),
};

/** Keeps the cache up to date with changes that others make on the server. */
export function useServerNews(): void {
  useSocketEventsListener({ callbacks: CHANGES });
}
