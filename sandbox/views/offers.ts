import { getReasonLabel } from '../rules/cancellations';
import { getConversation } from '../rules/conversations';
import type { CancellationRecord, OfferRecord } from '../store/records';
import { viewCheckout } from './checkout';
import { viewRide } from './rides';
import { viewUserSummary } from './users';
import type { Viewer } from './viewer';

/** Hours that the other party has to answer a cancellation. */
const ANSWER_TIME = 72;

/** An offer as the ride's owner or its carrier may see it. Only the owner gets the payment details. */
export function viewOffer(viewer: Viewer, offer: OfferRecord) {
  const { store, user } = viewer;
  const ride = store.rides.require(offer.ride_id);
  const deliveryState = ride.accepted_offer_id === offer.id ? ride.delivery_state : null;
  return {
    id: offer.id,
    ride_id: offer.ride_id,
    user_id: offer.user_id,
    user: viewUserSummary(viewer, store.users.require(offer.user_id), offer),
    state: offer.state,
    conversation_id: getConversation(store, offer).id,
    price: offer.price,
    rider_price: offer.rider_price,
    fees: offer.price - offer.rider_price,
    pickup_slot: offer.pickup_slot,
    deposit_slot: offer.deposit_slot,
    ...(deliveryState && { delivery: { state: deliveryState }, delivery_state: deliveryState }),
    cancellation: offer.cancellation && viewCancellation(offer.cancellation),
    ...(ride.owner_id === user.id && viewCheckout(store, offer)),
  };
}

/** An offer with its ride, for the carrier's list of offers. */
export function viewListedOffer(viewer: Viewer, offer: OfferRecord) {
  return { ...viewOffer(viewer, offer), ride: viewRide(viewer, viewer.store.rides.require(offer.ride_id)) };
}

function viewCancellation({ reason, republish_ride, delete_ride, ...cancellation }: CancellationRecord) {
  return {
    ...cancellation,
    reason: { humanize_cancel_reason: getReasonLabel(reason), validation_time: ANSWER_TIME },
  };
}
