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

/** Which change each event tells of. The server names an offer or a proposal without its ride. */
const CHANGES: Required<Omit<SocketEventCallbacks, 'user-banned'>> = {
  'ride-state-changed': async ({ id }) => {
    // Only rides that nobody has taken are found.
    void invalidateRidesSearch();
    void invalidateRoutesRidesSearch();
    await invalidateRide({ rideId: id });
  },
  'offer-state-changed': invalidateRides,
  'new-offer-proposal': invalidateRides,
  'offer-proposal-state-changed': invalidateRides,
  // Rides count the talks about them.
  'new-conversation': invalidateRides,
  'payout-succeed': invalidateWallet,
  'payout-failed': invalidateWallet,
  'read-message': ({ conversation_id }) => invalidateConversation({ conversationId: conversation_id }),
  'new-message': async ({ conversation_id: conversationId, message }) => {
    // One that comes in parts is read with its conversation.
    if (messageSchema.safeParse(message).success)
      await QUERIES_MANIPULATORS.conversations.handleNewMessage({ conversationId, message });
    await invalidateConversation({ conversationId });
  },
  // Who opens the app by a message is often in the middle of a talk: the next one may have come before the connection.
  connected: () => void invalidate(USE_RIDE_CONVERSATION_QUERY_KEY),
};

/** Keeps all that is on screen as the server has it, whoever has changed it. */
export function useServerNews(): void {
  useSocketEventsListener({ callbacks: CHANGES });
}
