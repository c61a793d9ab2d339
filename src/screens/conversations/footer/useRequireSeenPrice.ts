import type { OfferProposal } from '@/api/records/offerProposal';
import { useTranslation } from '@/i18n/useTranslation';
import { requireSeen } from '@/queries/requireSeen';
import { queryRideOfferProposals, USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from '@/queries/useRideOfferProposals';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { getLatestOfferProposal } from '../../rides/states/getFooterActions';
import { useDeal } from './useDeal';

/** Returns a function that throws if the other party has proposed a price that the user has not seen. */
export function useRequireSeenPrice(seen: OfferProposal[] = []): () => Promise<void> {
  const { t } = useTranslation();
  const { ride, offer } = useDeal();
  const currentUserId = useCurrentUserId();
  const ids = { rideId: ride.id, offerId: offer.id };
  return () =>
    requireSeen({
      seen,
      queryKey: [USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, ids],
      query: () => queryRideOfferProposals({ ...ids, t }),
      getTerms: (proposals) =>
        getLatestOfferProposal(proposals.filter(({ owner_id }) => owner_id !== currentUserId))?.id,
      getMessage: () => t('conversation.content.footer.actions.otherPrice', { ns: 'conversations' }),
    });
}
