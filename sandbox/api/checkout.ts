import { requireOwn } from '../access/who';
import { toFrenchDay } from '../clock';
import { OK } from '../http/exchange';
import { type Fields, toBoolean, toFields, toInteger, toText } from '../http/fields';
import { notEntitled, notFound, notPossible } from '../refusals';
import { bookOffer } from '../rules/bookings';
import { openCardRegistration } from '../rules/cards';
import { applyCoupon, chooseInsurance, getCheckoutAmounts } from '../rules/checkout';
import { allowsInstalments, planInstalments } from '../rules/instalments';
import type { PaymentRequest } from '../rules/payment-requests';
import { awaitDecision } from '../rules/payment-steps';
import { chargeOwner, refuseDuringPayment, requireReady, withdrawUnansweredCharge } from '../rules/payments';
import { INSURANCE_PLANS } from '../tables/checkout';
import { viewCoupon } from '../views/checkout';
import { viewOffer } from '../views/offers';
import { viewCard, viewPayIn } from '../views/payments';
import { operation } from './operation';

export const checkoutOperations = [
  operation('GET /insurances', 'U', () => ({ insurances: INSURANCE_PLANS })),

  operation('POST /rides/:rideId/offers/:offerId/insurance', 'O', (call) => {
    const { store, viewer, ride, offer, body, send } = call;
    const { insurance_id: id } = toFields(body.offer);
    send(withdrawUnansweredCharge(store, ride));
    chooseInsurance(store, offer, id === null || id === undefined ? null : (toInteger(id) ?? 0));
    return viewOffer(viewer, offer);
  }),

  operation('POST /coupons', 'U', ({ store, user, body, send }) => {
    const ride = store.rides.require(toInteger(body.ride_id));
    if (ride.owner_id !== user.id) throw notEntitled();
    const offer = store.offers.require(toInteger(body.offer_id));
    if (offer.ride_id !== ride.id) throw notFound();
    send(withdrawUnansweredCharge(store, ride));
    applyCoupon(offer, toText(body.code));
    return viewCoupon(offer, getCheckoutAmounts(store, offer).coupon_value);
  }),

  operation('GET /rides/:rideId/offers/:offerId/checkouts/payment_methods_available', 'O', (call) => {
    const { store, ride, offer } = call;
    refuseDuringPayment(store, ride);
    const { price_to_pay } = getCheckoutAmounts(store, offer);
    const schedule = planInstalments(price_to_pay, toFrenchDay(store.clock.now()));
    return {
      payment_methods_available: [
        { id: 'credit_card' },
        // Deliberately out of order: the app has to sort instalments by `rank`.
        ...(allowsInstalments(price_to_pay)
          ? [{ id: 'floa4x', payment_schedule: [...schedule.slice(2), ...schedule.slice(0, 2)] }]
          : []),
      ],
    };
  }),

  operation('GET /rides/:rideId/offers/:offerId/checkouts/cardregistrations', 'O', (call) => {
    const registration = openCardRegistration(call.store, call.user);
    return {
      Id: String(registration.id),
      AccessKey: registration.access_key,
      PreregistrationData: registration.preregistration_data,
      CardRegistrationURL: `${call.address}/provider/card-registrations/${registration.id}`,
    };
  }),

  operation('POST /rides/:rideId/offers/:offerId/checkouts/charge', 'O', (call) => {
    const { store, ride, offer, body, address, send } = call;
    send(withdrawUnansweredCharge(store, ride));
    const { charge, payIns, events } = chargeOwner(store, offer, readPaymentRequest(body));
    send(events);
    awaitDecision(call, charge);
    return payIns.map((payIn) => viewPayIn(payIn, charge, address));
  }),

  operation('POST /rides/:rideId/offers/:offerId/checkouts/complete', 'O', (call) => {
    const { store, viewer, ride, offer, send } = call;
    send(withdrawUnansweredCharge(store, ride));
    requireReady(store, offer);
    const { price_to_pay, wallet_amount_used } = getCheckoutAmounts(store, offer);
    if (price_to_pay > 0 || wallet_amount_used > 0) throw notPossible('Cette réservation reste à payer.');
    send(bookOffer(store, offer));
    return viewOffer(viewer, offer);
  }),

  operation('GET /credit_cards', 'U', ({ store, user }) =>
    store.creditCards.filter(({ user_id }) => user_id === user.id).map(viewCard),
  ),

  operation('DELETE /credit_cards/:cardId', 'U', ({ store, user, params }) => {
    store.creditCards.delete(requireOwn(user, store.creditCards.require(Number(params.cardId))).id);
    return OK;
  }),
];

/** The payment method follows from the body: instalments with `floa`, a card with `card`, otherwise the wallet. */
function readPaymentRequest(body: Fields): PaymentRequest {
  if (body.floa !== undefined) {
    const floa = toFields(body.floa);
    return {
      means: 'instalments',
      birthPostalCode: toText(floa.birth_zipcode),
      successUrl: toText(floa.url_success),
      backUrl: toText(floa.url_back),
    };
  }
  if (body.card === undefined) return { means: 'wallet' };
  const card = toFields(body.card);
  const returnUrl = toText(card.return_url);
  if (card.card_id !== undefined) return { means: 'saved card', cardId: toText(card.card_id), returnUrl };
  return {
    means: 'new card',
    registrationId: toText(card.card_registration_id),
    registrationData: toText(card.registration_data),
    isToSave: toBoolean(card.card_to_save),
    returnUrl,
  };
}
