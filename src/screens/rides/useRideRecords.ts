import type { RideState } from '@/api/enumerations/rides';
import { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import { useApplicationStore } from '@/core/applicationStore';
import { useRideOrListed } from '@/queries/getListedRide';
import { useMergedStatesFromFetchers } from '@/queries/mergedFetchStates';
import { flattenInfiniteData } from '@/queries/paged/pages';
import { useInfiniteConversations } from '@/queries/paged/useInfiniteConversations';
import {
  flattenInfiniteRideConversations,
  useInfiniteRideConversations,
} from '@/queries/paged/useInfiniteRideConversations';
import { useRideDeliveryInfos } from '@/queries/useRideDeliveryInfos';
import { useRideMatchingRoutes } from '@/queries/useRideMatchingRoutes';
import { useRideOffer } from '@/queries/useRideOffer';
import { useRideOfferProposals } from '@/queries/useRideOfferProposals';
import { useRideRatings } from '@/queries/useRideRatings';
import { useCurrentUserRelationToRide } from './states/getCurrentUserRelationToRide';
import type { RidePageRecords } from './RideContext';

/** States of a ride in which carriers may write to the owner. */
const STATES_WITH_CONVERSATIONS: readonly RideState[] = ['standby', 'published', 'in_progress'];

/** With more conversations than this, matching carriers are not fetched. */
const FEW_CONVERSATIONS = 3;

/** Fetches only what the page shows to this viewer. */
export function useRideRecords(rideId: number) {
  const { ride, query: rideQuery } = useRideOrListed(rideId);
  const relation = useCurrentUserRelationToRide({ ride });
  const isOwner = relation === 'owner';
  const offerId = getOfferId({ ride, isOwner });

  const offerQuery = useRideOffer({ rideId, offerId });
  const offer = offerQuery.data;
  const isDelivering = ride?.state === 'in_progress' || offer?.state === 'pending_cancelled';
  const deliveryInfosQuery = useRideDeliveryInfos({
    rideId,
    options: { enabled: isOwner || (relation === 'rider' && isDelivering) },
  });
  // Prefetch the price proposals, which the page does not show, for the conversation.
  const { data: offerProposals } = useRideOfferProposals({
    rideId,
    offerId: offer?.id,
    options: { enabled: offer !== undefined && relation === 'rider' },
  });

  const mayHaveConversations =
    isOwner && ride !== undefined && STATES_WITH_CONVERSATIONS.includes(ride.state);
  const conversationsQuery = useInfiniteRideConversations({
    rideId,
    options: { enabled: mayHaveConversations },
  });
  const rideConversations = flattenInfiniteRideConversations(conversationsQuery.data);
  const conversation = useListedConversation({
    conversationId: relation === 'none' ? undefined : offer?.conversation_id,
    rideTitle: ride?.title,
    rideConversations,
    isComing: conversationsQuery.isLoading,
  });
  // Prefetch the matching carriers, which the page does not show, for the next screen.
  const { data: rideMatchingRoutes } = useRideMatchingRoutes({
    rideId,
    options: { enabled: isOwner && rideConversations.length <= FEW_CONVERSATIONS },
  });
  const ratingsQuery = useRideRatings({
    rideId,
    options: { enabled: ride?.state === 'completed' && relation !== 'none' },
  });

  // Wait only for what the layout renders. Only the page of a published ride lists the conversations. On others, they
  // decide no more than a dot on a button.
  const fetchState = useMergedStatesFromFetchers({
    queries: [
      ...(ride ? [] : [rideQuery]),
      deliveryInfosQuery,
      offerQuery,
      ...(ride?.state === 'published' && !ride.is_automatic ? [conversationsQuery] : []),
      ratingsQuery,
    ],
  });

  const records: RidePageRecords = {
    rideId,
    ride,
    isGone: isGone(rideQuery.error),
    offer,
    conversation,
    deliveryInfos: deliveryInfosQuery.data ?? undefined,
    offerProposals,
    rideConversations,
    rideConversationsCount: conversationsQuery.data?.pages[0]?.total_count,
    rideMatchingRoutes,
    ratings: ratingsQuery.data,
    currentUserRelationToRide: relation,
  };
  return { records, ...fetchState, hasRideAnswered: rideQuery.data !== undefined };
}

const isGone = (error: Error | null) =>
  error instanceof RefusedRequestError && (error.status === 403 || error.status === 404);

function getOfferId({ ride, isOwner }: { ride: Ride | undefined; isOwner: boolean }) {
  if (!isOwner) return ride?.current_offer_id;
  return ride?.accepted_offer_id ?? ride?.waiting_for_payment_offer_id;
}

interface ConversationSources {
  conversationId: number | undefined;
  rideTitle: string | undefined;
  rideConversations: RideConversation[];
  isComing: boolean;
}

/**
 * Loading a conversation marks it as read, also for the other party, so the page looks for it in lists: in that of the
 * ride, then among the unread conversations about the ride. A conversation that is in neither has nothing new.
 */
function useListedConversation({
  conversationId,
  rideTitle,
  rideConversations,
  isComing,
}: ConversationSources) {
  const isWanted = ({ id }: RideConversation) => id === conversationId;
  const conversation = rideConversations.find(isWanted);
  const hasNews = useApplicationStore(({ profile }) =>
    Boolean(profile?.unread_or_action_needed_conversation_count),
  );
  const isListNeeded = hasNews && conversationId !== undefined && !conversation && !isComing;
  const unread = useInfiniteConversations({
    search: rideTitle,
    filter: 'unread',
    options: { enabled: isListNeeded, gcTime: 0 },
  });
  return conversation ?? flattenInfiniteData(unread.data, 'conversations').find(isWanted);
}
