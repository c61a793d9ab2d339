import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { afterEach, describe, test } from 'node:test';
import { z } from 'zod';
import { createApiClient } from '../../src/api/createApiClient';
import { companySchema, uboSchema } from '../../src/api/records/company';
import { deliveryPointSchema } from '../../src/api/records/deliveryPoint';
import { messageSchema } from '../../src/api/records/message';
import { mobileVersionsSchema } from '../../src/api/records/mobileVersions';
import { type NewRide, rideEstimateSchema } from '../../src/api/records/newRide';
import { offerSchema } from '../../src/api/records/offer';
import { cancellationReasonSchema } from '../../src/api/records/offerCancellation';
import { offerProposalSchema } from '../../src/api/records/offerProposal';
import {
  appliedCouponSchema,
  availablePaymentMethodSchema,
  cardRegistrationSchema,
  convertedPriceSchema,
  creditCardSchema,
  insurancePlanSchema,
  payInSchema,
  payInStatusSchema,
} from '../../src/api/records/payments';
import { rideSchema } from '../../src/api/records/ride';
import { rideConversationSchema } from '../../src/api/records/rideConversation';
import { rideDeliveryInfosSchema } from '../../src/api/records/rideDeliveryInfos';
import { latestOrderWithNoRatingSchema, rideRatingSchema } from '../../src/api/records/rideRating';
import { rideSearchPageSchema } from '../../src/api/records/rideSearch';
import { rideTrackingSchema } from '../../src/api/records/rideTracking';
import {
  rideMatchingRoutesSchema,
  type RoutePayload,
  routeSchema,
  shortestPathSchema,
} from '../../src/api/records/route';
import {
  offersSummarySchema,
  ridesSummarySchema,
  routesSummarySchema,
} from '../../src/api/records/summaries';
import { transactionSchema } from '../../src/api/records/transaction';
import { accountDeletionCheckSchema, userSchema } from '../../src/api/records/user';
import { publicProfileSchema } from '../../src/api/records/userSummary';
import { transformHeadersToSecrets, transformSecretsToHeaders } from '../../src/api/secrets';
import type { ApiResponse } from '../../src/api/transport/types';
import { addDays, Clock, toFrenchDay } from '../clock';
import type { HttpRoute } from '../http/exchange';
import { createRouter } from '../http/router';
import { createMarketplace } from '../marketplace';
import { createStore } from '../store/store';
import { useSandbox } from '../testing';
import { createOperationRoutes } from './operations';

const DONE = z.object({ success: z.literal(true) });
const USER = z.object({ data: userSchema });
const INFORMATION = z.object({ information: rideDeliveryInfosSchema });
const total = { total_count: z.int() };
const EVERYTHING = { page: 1, perPage: 150 };

const picture = () => new File([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1')], 'photo.png');
const place = { lat: 45.764, lng: 4.8357 };
const tomorrow = addDays(toFrenchDay(new Date()), 1);

const newRide: NewRide = {
  environment: 'objects',
  title: 'Vélo',
  ride_objects_attributes: [{ qty: 1, title: 'Vélo', format: 'xl', weight: 'between_5_and_30_kg' }],
  from_lat: place.lat,
  from_lng: place.lng,
  from_address: 'Lyon, France',
  from_address_street_name: '',
  from_address_city: 'Lyon',
  from_address_country: 'France',
  from_postal_code: '69001',
  to_lat: 48.8566,
  to_lng: 2.3522,
  to_address: 'Paris, France',
  to_address_street_name: '',
  to_address_city: 'Paris',
  to_address_country: 'France',
  to_postal_code: '75001',
  from_pickup_date: tomorrow,
  to_pickup_date: tomorrow,
  price: 5000,
};

const newRoute: RoutePayload = {
  accept_animals: false,
  accept_humans: false,
  useFormat: true,
  waypoints: [{ title: 'Lyon', ...place, position: 0 }],
  ray: 100,
  kind: 'recurring',
  vehicule_type: 'utility',
  volume: 1,
  min_price: 1000,
  outward_path_weekdays: [0, 1, 2, 3, 4, 5, 6],
};

/** Returns the data of a successful answer, after checking that it has exactly the members of the app's schema. */
async function read<Data>(
  schema: z.ZodType<NoInfer<Data>>,
  response: Promise<ApiResponse<Data>>,
): Promise<Data> {
  const { ok, url, status, data } = await response;
  assert.ok(ok, `${url}: ${status} ${JSON.stringify(data)}`);
  const { success, error, data: known } = schema.safeParse(data);
  assert.ok(success, `${url}: ${error && z.prettifyError(error)}`);
  assert.deepEqual(data, known, url);
  return known;
}

describe('the app’s own client', () => {
  const { call, openApp, getAddress } = useSandbox();
  const operations = createOperationRoutes(createMarketplace(createStore(new Clock()), () => undefined));
  const findOperation = createRouter(operations);
  const called = new Set<HttpRoute | undefined>();
  afterEach(async () => {
    const { body: requests } = await call('GET /sandbox/requests');
    for (const { method, path, status } of requests) {
      if (status === 200) called.add(findOperation(method, path)?.route);
    }
  });

  test('registers, edits and deletes an account', async () => {
    const { endpoints: app, instance } = createApiClient({ baseURL: `${getAddress()}/api/v1` });
    const [email, phone, password] = ['zelda@example.test', '+33 6 12 34 56 78', 'Secret-12'];
    const device = { token: 'a', platform: 'android', device_name: null };
    await read(mobileVersionsSchema, app.mobileVersions.getMobileVersions());
    await read(DONE, app.checkers.checkEmail(email));
    const registration = app.authentication.register({
      email,
      password,
      password_confirmation: password,
      firstname: 'Zelda',
      lastname: 'Martin',
      birthdate: '1995-02-03',
      role: 'customer',
      accept_cgu: true,
    });
    const { id } = (await read(USER, registration)).data;
    instance.setHeaders(transformSecretsToHeaders(transformHeadersToSecrets((await registration).headers)));

    await read(USER, app.authentication.validateToken());
    await read(USER, app.profile.editUser({ phone }));
    await read(DONE, app.checkers.checkPhone({ phone, role: 'customer' }));
    await read(DONE, app.authentication.sendSMSConfirmCode());
    const { code } = (await call(`GET /sandbox/sms?email=${email}`)).body;
    await read(DONE, app.checkers.checkPhoneCode({ phone, code }));
    await read(DONE, app.notifications.addPushNotificationsToken({ expo_token: device }));
    await read(USER, app.profile.uploadProfileAvatar(picture()));
    await read(
      DONE,
      app.profile.uploadProfileDocuments({
        mangopayType: 'IDENTITY_PROOF',
        identityType: 'ci',
        role: 'customer',
        assets: [picture()],
      }),
    );
    const passwords = { currentPassword: password, password: 'Other-12', passwordConfirmation: 'Other-12' };
    await read(DONE, app.profile.editPassword(passwords));
    await read(USER, app.authentication.signInWithEmailAndPassword({ email, password: 'Other-12' }));
    await read(z.object({ message: z.string() }), app.authentication.resetPassword({ email }));
    await read(DONE, app.notifications.deletePushNotificationsToken({ expo_token: device }));

    await call('POST /sandbox/clock', { advance_seconds: 25 * 3600 });
    const { available } = await read(accountDeletionCheckSchema, app.profile.canDeleteAccount(id));
    assert.ok(available);
    await read(DONE, app.profile.deleteUser(id));
  });

  test('edits a company, its beneficial owners and its documents', async () => {
    const { profile } = await openApp('marc');
    const companyId = 1;
    const [first] = await read(z.array(uboSchema), profile.getUbos(companyId));
    assert.ok(first);
    const { id, ubo_declaration, ...ubo } = first;
    const added = await read(uboSchema, profile.addUbo({ companyId, ubo }));
    await read(uboSchema, profile.editUbo({ companyId, uboId: id, ubo }));
    await read(DONE, profile.deleteUbo({ companyId, uboId: added.id }));
    await read(DONE, profile.submitUboDeclaration({ companyId, uboDeclarationId: ubo_declaration.id }));
    await read(companySchema, profile.editCompany({ companyId, company: { city: 'Nice' } }));
    const asset = new File(['%PDF-1.4'], 'terms.pdf');
    await read(companySchema, profile.uploadCompanyTermsOfService({ companyId, asset }));
    await read(companySchema, profile.deleteCompanyTermsOfService(companyId));
    const insurance = { mangopayType: 'PRO_INSURANCE', role: 'company_owner' } as const;
    await read(DONE, profile.uploadProfileDocuments({ ...insurance, assets: [asset] }));
  });

  test('reads profiles, ratings, alerts and saved addresses', async () => {
    const [sophie, emma] = [await openApp('sophie'), await openApp('emma')];
    const user = { userId: 2, ...EVERYTHING };
    await read(publicProfileSchema, sophie.profile.getPublicProfile(2));
    await read(
      z.object({ ratings: z.array(rideRatingSchema), ...total }),
      sophie.profile.getPaginatedUserRatings(user),
    );
    await read(z.object({ routes: z.array(routeSchema), ...total }), sophie.routes.paginateUserRoutes(user));
    await read(latestOrderWithNoRatingSchema, emma.profile.getLatestCompletedOrderWithNoRating());
    const points = await read(
      z.object({ delivery_points: z.array(deliveryPointSchema), ...total }),
      emma.profile.getPaginatedDeliveryPoints(EVERYTHING),
    );
    await read(DONE, emma.profile.deleteDeliveryPoint(points.delivery_points[0]?.id ?? 0));
  });

  test('publishes, edits, reports and deletes rides', async () => {
    const [sophie, claire] = [await openApp('sophie'), await openApp('claire')];
    const { rides } = sophie;
    await read(
      z.object({ rides: z.array(rideSchema), ...total }),
      rides.paginateCurrentUserRides(EVERYTHING),
    );
    await read(ridesSummarySchema, rides.getRidesSummary());
    const objects = newRide.ride_objects_attributes;
    const { from_lat, from_lng, to_lat, to_lng } = newRide;
    await read(rideEstimateSchema, rides.estimateRide({ objects, from_lat, from_lng, to_lat, to_lng }));
    await read(rideEstimateSchema, rides.estimateRide({ amount: 5000 }));

    const created = await read(rideSchema, rides.createRide({ ride: newRide }));
    const ride = { rideId: created.id };
    const ofObject = { ...ride, objectId: created.ride_objects_attributes?.[0]?.id ?? 0 };
    const image = picture();
    await read(DONE, rides.uploadImage({ ...ride, image }));
    await read(DONE, rides.uploadObjectImage({ ...ofObject, image }));
    const { photos, ride_objects_attributes } = await read(rideSchema, rides.getRide(ride));
    await read(DONE, rides.deleteImage({ ...ride, imageId: photos[0]?.id ?? 0 }));
    const imageId = ride_objects_attributes?.[0]?.photos[0]?.id ?? 0;
    await read(DONE, rides.deleteObjectImage({ ...ofObject, imageId }));
    await read(rideSchema, rides.updateRide({ ...created, ...newRide }));
    await read(rideMatchingRoutesSchema, rides.getRideMatchingRoutes({ rideId: 1001 }));
    await read(DONE, rides.deleteRide(ride));
    await read(rideSchema, rides.createRide({ ride: { ...newRide, environment: 'relocation' } }));
    await read(DONE, rides.publishRide(1008));
    await read(DONE, rides.publishStandbyRide(1007));
    await read(DONE, claire.rides.reportRide({ rideId: 1001, reason: 'other' }));
    await read(rideTrackingSchema, claire.tracking.getSellerTracking({ sellerTrackingNumber: 'VS1032' }));
  });

  test('searches rides and saves alerts', async () => {
    const { rides, routes, matching } = await openApp('karim');
    await read(
      rideSearchPageSchema,
      rides.paginateSearchRides({
        mode: 'outward',
        user_score: 1,
        volume: null,
        accept_humans: null,
        user_is_pro: false,
        kind: 0,
        page: 1,
        per_page: 150,
      }),
    );
    await read(z.object({ routes: z.array(routeSchema), ...total }), routes.paginateRoutes(EVERYTHING));
    await read(routesSummarySchema, routes.getRoutesSummary());
    const { id: routeId } = await read(routeSchema, routes.createRoute(newRoute));
    await read(routeSchema, routes.editRoute({ routeId, route: newRoute }));
    for (const state of ['on_hold', 'active', 'deleted'] as const) {
      await read(DONE, routes.setRouteState({ routeId, state }));
    }
    await read(routeSchema, routes.getRoute({ routeId }));
    await read(shortestPathSchema, matching.getRouteShortestPath([place, { lat: 48.8566, lng: 2.3522 }]));
  });

  test('makes an offer, negotiates its price and sends messages', async () => {
    const [sophie, lea, karim] = [await openApp('sophie'), await openApp('lea'), await openApp('karim')];
    const rideId = 1001;
    const made = await read(
      offerSchema,
      lea.rides.createRideOffer({ rideId, price: 4000, message: 'Bonjour' }),
    );
    const offer = { rideId, offerId: made.id };
    const talk = { rideId, conversationId: made.conversation_id };
    const [proposal] = await read(z.array(offerProposalSchema), sophie.rides.getRideOfferProposals(offer));
    await read(DONE, sophie.rides.rejectRideOfferProposal({ ...offer, offerProposalId: proposal?.id ?? 0 }));
    const counter = sophie.rides.createRideOfferProposal({ ...offer, amount: 4800 });
    const { id: offerProposalId } = await read(offerProposalSchema, counter);
    await read(DONE, lea.rides.acceptRideOfferProposal({ ...offer, offerProposalId }));
    await read(offerSchema, lea.rides.getRideOffer(offer));
    await read(
      z.object({ offers: z.array(offerSchema), ...total }),
      karim.offers.getPaginatedOffers(EVERYTHING),
    );
    await read(offersSummarySchema, karim.offers.getOffersSummary());

    const conversations = z.array(rideConversationSchema);
    const total_pages = z.int();
    await read(rideConversationSchema, sophie.rides.getRideConversation(talk));
    await read(messageSchema, sophie.rides.sendMessage({ ...talk, message: 'Bonjour' }));
    await read(
      z.object({ conversations, total_pages, ...total }),
      sophie.rides.paginateRideConversations({ rideId, ...EVERYTHING }),
    );
    await read(
      z.object({ conversations, total_pages }),
      sophie.conversations.paginateConversations(EVERYTHING),
    );
    await read(DONE, sophie.rides.reportRideConversation(talk));
    await read(DONE, sophie.rides.archiveRideConversation(talk));
    await read(DONE, sophie.conversations.batchArchiveConversations([talk.conversationId]));
    await read(DONE, lea.rides.rejectRideOffer(offer));
  });

  test('books, pays, delivers and rates', async () => {
    const [paul, tom] = [await openApp('paul'), await openApp('tom')];
    const { checkout, rides, transactions } = paul;
    const offer = { rideId: 1022, offerId: 3014 };
    const deliveryInfos = { from_address: '1 Rue du Moulin', to_address: '2 Rue du Moulin' };
    await read(INFORMATION, rides.createRideDeliveryInfos({ ...offer, deliveryInfos }));
    await read(INFORMATION, rides.updateRideDeliveryInfos({ ...offer, deliveryInfos }));
    await read(
      z.object({ information: rideDeliveryInfosSchema.nullish() }),
      rides.getRideDeliveryInfos(offer),
    );
    const pickup_slot = { date: `${tomorrow}T12:00:00Z`, slot: 'morning' as const };
    await read(offerSchema, rides.updateRideOffer({ ...offer, offer: { pickup_slot } }));

    await read(z.object({ insurances: z.array(insurancePlanSchema) }), paul.insurances.getInsurances());
    await read(offerSchema, checkout.applyInsurance({ ...offer, insurance: 12 }));
    await read(appliedCouponSchema, checkout.applyCoupon({ ...offer, code: 'BIENVENUE5' }));
    await read(
      z.object({ payment_methods_available: z.array(availablePaymentMethodSchema) }),
      checkout.getOfferAvailablePaymentMethods(offer),
    );
    await read(cardRegistrationSchema, checkout.getCardRegistration(offer));
    const [card] = await read(z.array(creditCardSchema), checkout.getCreditCards());
    const returnUrl = 'velmaro://checkout-response';
    const charge = { ...offer, cardRegisteredId: card?.mangopay_card_id ?? '', returnUrl };
    const payIns = await read(z.array(payInSchema), checkout.chargeRegisteredCard(charge));
    const transactionIds = payIns.map(({ id }) => id);
    await read(z.array(payInStatusSchema), transactions.getPaymentStatus({ transactionIds }));
    await read(DONE, checkout.deleteCreditCard(card?.id ?? 0));

    const free = { rideId: 1021, offerId: 3013 };
    await read(INFORMATION, rides.createRideDeliveryInfos({ ...free, deliveryInfos }));
    await read(offerSchema, rides.updateRideOffer({ ...free, offer: { pickup_slot } }));
    await read(appliedCouponSchema, checkout.applyCoupon({ ...free, code: 'OFFERT' }));
    await read(offerSchema, checkout.completeRideWithoutPayment(free));

    const running = { rideId: 1024, offerId: 3015 };
    await read(DONE, tom.rides.confirmPickUp(running));
    await read(DONE, tom.rides.completeRide({ rideId: 1024, deliveryConfirmationCode: 7304 }));
    const rating = { rating: 5, comment: 'Parfait', ride_id: 1024, evaluator_id: 4, user_id: 12 };
    await read(DONE, rides.setRideRating({ rideId: 1024, rating }));
    await read(z.object({ ratings: z.array(rideRatingSchema) }), rides.getRideRating({ rideId: 1024 }));
  });

  test('cancels a booking, contests a cancellation and pays out a wallet', async () => {
    const [sophie, paul, emma, karim] = [
      await openApp('sophie'),
      await openApp('paul'),
      await openApp('emma'),
      await openApp('karim'),
    ];
    const booked = { rideId: 1010, offerId: 3008 };
    await read(
      z.object({ reasons_available: z.array(cancellationReasonSchema) }),
      sophie.rides.getCancellationReasons(booked),
    );
    const cancellation = { ...booked, reasonId: 'no_news_from_rider', republishRide: true } as const;
    await read(z.object({ ride: rideSchema }), sophie.rides.validateCancellation(cancellation));
    for (const [rideId, offerId, action] of [
      [1010, 3008, 'contest'],
      [1042, 3018, 'validate'],
    ] as const) {
      const { cancellation } = await read(offerSchema, karim.rides.getRideOffer({ rideId, offerId }));
      const offerCancellationId = cancellation?.id ?? 0;
      await read(
        DONE,
        karim.rides.cancellationContestationAction({ rideId, offerId, offerCancellationId, action }),
      );
    }
    await read(
      z.object({ transactions: z.array(transactionSchema), ...total }),
      sophie.transactions.paginateTransactions({ page: 1, per_page: 150 }),
    );
    await read(DONE, paul.transactions.payOut());
    await read(DONE, emma.transactions.createWalletIban({ userId: 13 }));
    await read(
      convertedPriceSchema,
      emma.prices.getConvertedPrice({ from: 'ride_owner_price', price: 2500 }),
    );
  });

  test('has called every operation of the sandbox in these tests, with four exceptions', () => {
    const missed = operations.filter((operation) => !called.has(operation));
    // The API client does not call these: the device downloads invoices itself, and the search index and geocoding have
    // clients of their own.
    assert.deepEqual(
      missed.map(({ method, path }) => `${method} ${path}`),
      [
        'GET /api/v1/rides/:rideId/billing_documents',
        'POST /search/ride_object_suggestions/_search',
        'POST /search/rides/_search',
        'GET /geocoding/v5/mapbox.places/:search',
      ],
    );
  });

  test('calls every endpoint of the app in these tests, except those listed here', () => {
    const { endpoints } = createApiClient({ baseURL: getAddress() });
    const names = Object.values(endpoints).flatMap((group) => Object.keys(group));
    const tests = readFileSync(__filename, 'utf8');
    const otherCharges = ['chargeNewCard', 'chargeWallet', 'chargeInstallments'];
    const unused = [
      'getRideAvailablePaymentMethods',
      'getUser',
      'createDeliveryPoint',
      'getDeliveryPoint',
      'getDeliveryOptions',
    ];
    assert.deepEqual(
      names.filter((name) => !tests.includes(`.${name}(`)).sort(),
      [...otherCharges, ...unused].sort(),
    );
  });
});
