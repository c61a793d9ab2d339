import { apiClient } from '@/api/apiClient';
import { getErrorMessage, isRefusal, ShownError } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { NEW_OFFER_TRANSFORMS } from '@/forms/serverErrors/offerErrors';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { queryRideConversation } from '@/queries/useRideConversation';
import { queryRideOffer } from '@/queries/useRideOffer';
import { createOfferProposal } from './createOfferProposal';
import type { NewProposal } from './newProposalForm';
import { readSlot } from './slots';

interface FirstOffer extends WithTranslation {
  rideId: number;
  proposal: NewProposal;
  /** Whether the carrier offers to carry the ride at this price, and does not only write a message. */
  isPriceMeant?: boolean;
}

/** Sends a first offer. On a prepaid ride this books the carrier: a lost answer must not look like a failure. */
export async function sendProposal({
  rideId,
  proposal: { message, price, pickupSlot, depositSlot },
  isPriceMeant = false,
  t,
}: FirstOffer): Promise<Offer> {
  // For the server, an offer at the ride's own price has no price yet: propose this price too.
  const proposeMeantPrice = async (offer: Offer): Promise<Offer> => {
    if (!isPriceMeant || offer.state !== 'without_price') return offer;
    try {
      await createOfferProposal({ rideId, offerId: offer.id, amount: price, isOwner: false, t });
    } catch (error) {
      // Do not pass a refusal on as such: the offer exists, so the next try must find it instead of making another.
      throw isRefusal(error) ? new ShownError(getErrorMessage(error, t)) : error;
    }
    return offer;
  };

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
      const { transformOfferApiErrorsToFormKeys } = NEW_OFFER_TRANSFORMS.apiErrors;
      return proposeMeantPrice(unwrap(response, t, transformOfferApiErrorsToFormKeys));
    },
    findResult: async () => {
      const { current_offer_id: offerId } = await queryRide({ rideId, t });
      if (!offerId) return undefined;
      const offer = await queryRideOffer({ rideId, offerId, t });
      const { messages } = await queryRideConversation({ rideId, conversationId: offer.conversation_id, t });
      // Compare price and message: the owner may have created the offer by writing to the carrier first.
      const isOurs = offer.rider_price === price && messages?.some((sent) => sent.message === message);
      return isOurs ? proposeMeantPrice(offer) : undefined;
    },
  });
}
