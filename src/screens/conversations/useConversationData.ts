import type { RideConversation } from '@/api/records/rideConversation';
import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { mergeStatesFromFetchers } from '@/queries/mergedFetchStates';
import { useFetchedData } from '@/queries/useFetchedData';
import { useRide } from '@/queries/useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY, useRideConversation } from '@/queries/useRideConversation';
import { useRideOffer } from '@/queries/useRideOffer';
import { useRideOfferProposals } from '@/queries/useRideOfferProposals';
import { useRideRatings } from '@/queries/useRideRatings';
import { useIsFocused } from '@react-navigation/native';
import { useCurrentUserRelationToRide } from '../rides/states/getCurrentUserRelationToRide';
import { canSendMessage } from '../rides/states/canSendMessage';
import type { ConversationData } from './ConversationContext';
import { getListedConversation } from './getListedConversation';

/** Load everything again at each opening, with placeholders from the list of conversations. */
const AFRESH = { gcTime: 0 };

export function useConversationData({ rideId, conversationId }: { rideId: number; conversationId: number }) {
  // Loading a conversation marks it as read, also for the other party: do not load it behind another screen.
  const isFocused = useIsFocused();
  const conversation = useRideConversation({
    rideId,
    conversationId,
    options: {
      ...AFRESH,
      enabled: isFocused,
      placeholderData: () => getListedConversation(conversationId),
    },
  });
  // The answer still counts the messages that were unread before. Refetch the lists: the server's event may get lost.
  useFetchedData<RideConversation>(
    [USE_RIDE_CONVERSATION_QUERY_KEY, { rideId, conversationId }],
    (loaded) => {
      if (loaded.actions_needed_or_unread_messages_count > 0)
        QUERIES_INVALIDATORS.conversations.invalidateConversations();
    },
  );
  const ride = useRide({
    rideId,
    options: { ...AFRESH, placeholderData: () => getListedConversation(conversationId)?.ride ?? undefined },
  });
  const offerId = conversation.data?.offer_id;
  const offer = useRideOffer({ rideId, offerId, options: AFRESH });
  const proposals = useRideOfferProposals({ rideId, offerId, options: AFRESH });
  const isCompleted = ride.data?.state === 'completed';
  const ratings = useRideRatings({ rideId, options: { ...AFRESH, enabled: isCompleted } });
  const currentUserRelationToRide = useCurrentUserRelationToRide({ ride: ride.data });

  const data: ConversationData = {
    canSendMessage: canSendMessage(ride.data),
    currentUserRelationToRide,
    ride: ride.data,
    offer: offer.data,
    conversation: conversation.data,
    offerProposals: proposals.data,
    ratings: ratings.data,
  };
  const queries = [ride, conversation, offer, proposals, ratings];
  const { isLoading, error, refetch } = mergeStatesFromFetchers({ queries });
  const isComplete = Boolean(ride.data && conversation.data && offer.data && proposals.data);
  // Keep the conversation on screen while a refetch loads or fails, and while the ratings of a completed ride load.
  const hasBeenShowable = useDidMatchAtSomePoint({ x: isComplete && !isLoading, match: true });
  const isShowable = isComplete && hasBeenShowable;

  return { data, isShowable, isLoading: isLoading || !isFocused, error, refetch };
}
