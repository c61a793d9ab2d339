import { apiClient } from '@/api/apiClient';
import type { OfferProposal } from '@/api/records/offerProposal';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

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

export const useRideOfferProposals = createRead(USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, queryRideOfferProposals);
