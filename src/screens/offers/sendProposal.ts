import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { NEW_OFFER_TRANSFORMS } from '@/forms/serverErrors/offerErrors';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { queryRideConversation } from '@/queries/useRideConversation';
import { queryRideOffer } from '@/queries/useRideOffer';
import type { NewProposal } from './newProposalForm';
import { readSlot } from './slots';

/** Sends a first offer. On a prepaid ride this books the carrier: a lost answer must not look like a failure. */
export async function sendProposal({
  rideId,
  proposal: { message, price, pickupSlot, depositSlot },
  t,
}: { rideId: number; proposal: NewProposal } & WithTranslation): Promise<Offer> {
  return sendOnce({
    name: `first offer ${rideId}`,
    send: async () => {
      const response = await apiClient.endpoints.rides.createRideOffer({
        rideId,
        message,
        price,
        pickupSlot: pickupSlot ? readSlot(pickupSlot) : undefined,
        depositSlot: depositSlot ? readSlot(depositSlot) : undefined,
      });
      return unwrap(response, t, NEW_OFFER_TRANSFORMS.apiErrors.transformOfferApiErrorsToFormKeys);
    },
    findResult: async () => {
      const { current_offer_id: offerId } = await queryRide({ rideId, t });
      if (!offerId) return undefined;
      const offer = await queryRideOffer({ rideId, offerId, t });
      const { messages } = await queryRideConversation({ rideId, conversationId: offer.conversation_id, t });
      // Compare price and message: the owner may have created the offer by writing to the carrier first.
      const isOurs = offer.rider_price === price && messages?.some((sent) => sent.message === message);
      return isOurs ? offer : undefined;
    },
  });
}
