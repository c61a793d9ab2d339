import { apiClient } from '@/api/apiClient';
import type { RideConversation } from '@/api/records/rideConversation';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, QueryOptions } from './queryOptions';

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

interface ConversationOptions extends QueryOptions {
  /** The conversation to show until its own record has loaded. */
  placeholderData?: () => RideConversation | undefined;
}

export function useRideConversation({
  rideId,
  conversationId,
  options,
}: Expected<ConversationArguments> & { options?: ConversationOptions }) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDE_CONVERSATION_QUERY_KEY, { rideId, conversationId }],
    queryFn:
      rideId == null || conversationId == null
        ? skipToken
        : () => queryRideConversation({ rideId, conversationId, t }),
    ...options,
  });
}
