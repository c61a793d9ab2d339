import { apiClient } from '@/api/apiClient';
import type { OfferProposal } from '@/api/records/offerProposal';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, WithQueryOptions } from './queryOptions';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

export const USE_RIDE_OFFER_PROPOSALS_QUERY_KEY = 'USE_RIDE_OFFER_PROPOSALS';

export async function queryRideOfferProposals({
  rideId,
  offerId,
  t,
}: OfferArguments & WithTranslation): Promise<OfferProposal[]> {
  return unwrap(await apiClient.endpoints.rides.getRideOfferProposals({ rideId, offerId }), t);
}

export function useRideOfferProposals({
  rideId,
  offerId,
  options,
}: Expected<OfferArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, { rideId, offerId }],
    queryFn:
      rideId == null || offerId == null ? skipToken : () => queryRideOfferProposals({ rideId, offerId, t }),
    ...options,
  });
}
