import { handleConversationChange, handleNewMessage } from './conversations';
import { handleOfferChange, handleOfferProposalsChange } from './offers';
import { handleCreditCardChange, handleDeliveryPointChange } from './profile';
import { handleDeliveryInfosChange, handleRideChange } from './rides';
import { handleRouteChange } from './routes';

/** By entity: how to write what the server has answered to a change wherever the cache shows it, without a request. */
export const QUERIES_MANIPULATORS = {
  conversations: { handleConversationChange, handleNewMessage },
  rides: { handleRideChange },
  routes: { handleRouteChange },
  offers: { handleOfferChange },
  offerProposals: { handleOfferProposalsChange },
  deliveryInfos: { handleDeliveryInfosChange },
  profile: { handleCreditCardChange, handleDeliveryPointChange },
};
