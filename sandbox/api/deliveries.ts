import { limitFailures } from '../access/limits';
import { OK } from '../http/exchange';
import { toBoolean, toFields, toInteger, toText } from '../http/fields';
import { notEntitled } from '../refusals';
import { answerCancellation, cancelBooking, listReasons } from '../rules/cancellations';
import { checkDeliveryCode, confirmDelivery, confirmPickup, requireOnTheWay } from '../rules/deliveries';
import { getOtherParty } from '../rules/parties';
import { rateParty } from '../rules/ratings';
import { viewRating } from '../views/ratings';
import { viewRide } from '../views/rides';
import { operation } from './operation';

/** Operations on a booked ride: pickup, delivery, cancellation and ratings. */
export const deliveryOperations = [
  operation('POST /rides/:rideId/offers/:offerId/deliveries/pick_up', 'P', ({ store, offer, send }) => {
    send(confirmPickup(store, offer));
    return OK;
  }),

  operation('POST /rides/:rideId/complete', 'B', ({ store, user, offer, body, send }) => {
    const ride = requireOnTheWay(store, offer);
    if (user.id !== ride.owner_id) {
      const code = toInteger(body.delivery_confirmation_code);
      limitFailures(store, 'wrongDeliveryCodes', ride.id, () => checkDeliveryCode(ride, code));
    }
    send(confirmDelivery(store, offer));
    return OK;
  }),

  operation(
    'GET /rides/:rideId/offers/:offerId/offer_cancellations/reasons_available',
    'P',
    ({ store, user, offer }) => ({
      reasons_available: listReasons(store, offer, user.id).map(
        ({ id, label, canRepublish, canDelete, terms }) => ({
          id,
          humanize_cancel_reason: label,
          'can_republish_ride?': canRepublish,
          'can_delete_ride?': canDelete,
          ...terms,
        }),
      ),
    }),
  ),

  operation('POST /rides/:rideId/cancel', 'B', ({ store, user, viewer, ride, offer, body, send }) => {
    const sent = toFields(body.ride_cancellation);
    send(
      cancelBooking(store, offer, user, {
        reason: toText(sent.reason),
        republishRide: toBoolean(sent.republish_ride),
        deleteRide: toBoolean(sent.delete_ride),
      }),
    );
    return { ride: viewRide(viewer, ride) };
  }),

  ...(['validate', 'contest'] as const).map((answer) =>
    operation(
      `POST /rides/:rideId/offers/:offerId/offer_cancellations/:cancellationId/${answer}`,
      'P',
      ({ store, user, offer, params, send }) => {
        send(answerCancellation(store, offer, { id: Number(params.cancellationId), user, answer }));
        return OK;
      },
    ),
  ),

  operation('GET /rides/:rideId/ratings', 'U', ({ store, viewer, params }) => {
    const ride = store.rides.require(Number(params.rideId));
    const ratings = store.ratings.filter(({ ride_id }) => ride_id === ride.id);
    return { ratings: ratings.map((rating) => viewRating(viewer, rating)) };
  }),

  operation('POST /rides/:rideId/ratings', 'B', ({ store, user, ride, offer, body }) => {
    const sent = toFields(body.ride_rating);
    const ratedId = getOtherParty(store, offer, user.id).id;
    const ids = [sent.ride_id, sent.evaluator_id, sent.user_id].map(toInteger);
    if (ids.join() !== [ride.id, user.id, ratedId].join()) throw notEntitled();
    const comment = typeof sent.comment === 'string' ? sent.comment : '';
    rateParty(store, offer, user, { rating: toInteger(sent.rating), comment });
    return OK;
  }),
];
