import { handleConversationChange, handleNewMessage } from './conversations';
import { handleOfferChange, handleOfferProposalsChange } from './offers';
import { handleCreditCardChange, handleDeliveryPointChange } from './profile';
import { handleDeliveryInfosChange, handleRideChange } from './rides';
import { handleRouteChange } from './routes';

/** By entity: functions that write a changed record wherever the cache holds it, without a request. */
export const QUERIES_MANIPULATORS = {
  conversations: { handleConversationChange, handleNewMessage },
  rides: { handleRideChange },
  routes: { handleRouteChange },
  offers: { handleOfferChange },
  offerProposals: { handleOfferProposalsChange },
  deliveryInfos: { handleDeliveryInfosChange },
  profile: { handleCreditCardChange, handleDeliveryPointChange },
};
