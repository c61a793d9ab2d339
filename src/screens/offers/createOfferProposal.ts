import { apiClient } from '@/api/apiClient';
import type { OfferProposal } from '@/api/records/offerProposal';
import { sendOnce } from '@/api/sendOnce';
import { unwrap } from '@/api/unwrap';
import { PROPOSAL_TRANSFORMS } from '@/forms/serverErrors/offerErrors';
import type { WithTranslation } from '@/i18n/types';
import { queryRideOfferProposals } from '@/queries/useRideOfferProposals';

interface NewProposal extends WithTranslation {
  rideId: number;
  offerId: number;
  /** The proposed price in cents: what its author pays or receives. */
  amount: number;
  isOwner: boolean;
  /** The proposals that the conversation has already. */
  offerProposals?: OfferProposal[];
}

/** Proposes a new price for an offer that exists already. */
export async function createOfferProposal({
  rideId,
  offerId,
  amount,
  isOwner,
  offerProposals = [],
  t,
}: NewProposal): Promise<OfferProposal> {
  const ids = { rideId, offerId };
  return sendOnce({
    name: `price for offer ${offerId}`,
    noteBefore: async () => Math.max(0, ...offerProposals.map(({ id }) => id)),
    send: async () => {
      const response = await apiClient.endpoints.rides.createRideOfferProposal({ ...ids, amount });
      return unwrap(response, t, PROPOSAL_TRANSFORMS.apiErrors.transformProposalApiErrorsToFormKeys);
    },
    findResult: async (latestId) =>
      (await queryRideOfferProposals({ ...ids, t })).find(
        ({ id, state, price, rider_price }) =>
          id > latestId &&
          (state === 'created' || state === 'accepted') &&
          amount === (isOwner ? price : rider_price),
      ),
  });
}
