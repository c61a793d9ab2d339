import { apiClient } from '@/api/apiClient';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

interface ConversationArguments {
  rideId: number;
  conversationId: number;
}

export const USE_RIDE_CONVERSATION_QUERY_KEY = 'USE_RIDE_CONVERSATION';

export async function queryRideConversation({
  rideId,
  conversationId,
  t,
}: ConversationArguments & WithTranslation): Promise<RideConversation> {
  log('queryRideConversation', `Fetching ride: ${rideId}'s conversation: ${conversationId}...`);
  const conversation = unwrap(
    await apiClient.endpoints.rides.getRideConversation({ rideId, conversationId }),
    t,
  );
  log('queryRideConversation', `Received ride: ${rideId}'s conversation ${conversationId}.`);
  return conversation;
}

export const useRideConversation = createRead(USE_RIDE_CONVERSATION_QUERY_KEY, queryRideConversation);
