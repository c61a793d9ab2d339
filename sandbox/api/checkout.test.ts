import assert from 'node:assert/strict';
import { after, before, describe, mock, test } from 'node:test';
import { z } from 'zod';
import { offerSchema } from '../../src/api/records/offer';
import {
  availablePaymentMethodSchema,
  cardRegistrationSchema,
  creditCardSchema,
  insurancePlanSchema,
  type PayIn,
  payInSchema,
} from '../../src/api/records/payments';
import { rideDeliveryInfosSchema } from '../../src/api/records/rideDeliveryInfos';
import type { ApiResponse } from '../../src/api/transport/types';
import { useSandbox } from '../testing';

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };
const RETURN_URL = 'velmaro://checkout-response';
const CALLBACKS = 'https://velmaro.localhost/installments-mobile-callbacks';

const TYPED_ADDRESSES = {
  from_address: '12 Rue du Moulin',
  from_street_name: '12 Rue du Moulin',
  from_postal_code: '69001',
  from_city: 'Lyon',
  from_country_name: 'France',
  from_country_alpha2: 'FR',
  from_contact_name: 'Paul Girard',
  from_contact_phone: '+33 6 00 00 00 04',
  to_address: '3 Quai des Tanneurs',
  to_street_name: '3 Quai des Tanneurs',
  to_postal_code: '38000',
  to_city: 'Grenoble',
  to_country_name: 'France',
  to_country_alpha2: 'FR',
  to_contact_name: 'Jeanne Martin',
  to_contact_phone: '+33 6 00 00 00 90',
};

describe('booking and paying', () => {
  // Fake timers: delayed steps of the marketplace, such as the end of a payment, run when a test calls `pass`.
  before(() => mock.timers.enable({ apis: ['setTimeout'] }));
  const { call, signIn, openApp } = useSandbox();
  after(() => mock.timers.reset());
  const pass = (milliseconds: number) => mock.timers.tick(milliseconds);

  type App = Awaited<ReturnType<typeof openApp>>;
  interface Deal {
    app: App;
    rideId: number;
    offerId: number;
  }

  /** Signs the ride's owner in and fills in what a payment requires: delivery addresses and pickup day. */
  async function prepare(name: string, rideId: number, offerId: number): Promise<Deal> {
    const app = await openApp(name);
    await read(app.rides.createRideDeliveryInfos({ rideId, deliveryInfos: TYPED_ADDRESSES }));
    const tomorrow = new Date(Date.now() + 24 * 3600 * 1000).toISOString();
    await read(
      app.rides.updateRideOffer({
        rideId,
        offerId,
        offer: { pickup_slot: { date: tomorrow, slot: 'all_day' } },
      }),
    );
    return { app, rideId, offerId };
  }

  async function registerCard({ app, ...offer }: Deal, changes: Record<string, string>) {
    const registration = await read(app.checkout.getCardRegistration(offer));
    cardRegistrationSchema.parse(registration);
    const { pathname } = new URL(registration.CardRegistrationURL);
    return call(`POST ${pathname}` as `POST /${string}`, {
      accessKey: registration.AccessKey,
      preregistrationData: registration.PreregistrationData,
      cardNumber: '4970100000001111',
      cardExpirationDate: '1299',
      cardVerificationNumber: '123',
      cardType: 'CB_VISA_MASTERCARD',
      ...changes,
    });
  }

  async function payByCard(deal: Deal, cardNumber: string, cardToSave = false): Promise<PayIn[]> {
    const { app, ...offer } = deal;
    const { body } = await registerCard(deal, { cardNumber });
    const payIns = await read(
      app.checkout.chargeNewCard({
        ...offer,
        registrationData: body.RegistrationData,
        cardRegistrationId: body.Id,
        cardToSave,
        returnUrl: RETURN_URL,
      }),
    );
    return z.array(payInSchema).parse(payIns);
  }

  function payInInstalments({ app, ...offer }: Deal) {
    return app.checkout.chargeInstallments({
      ...offer,
      birthName: '',
      birthPostalCode: '75',
      saleChannel: 'Desktop',
      successUrl: `${CALLBACKS}/success`,
      backUrl: `${CALLBACKS}/back`,
    });
  }

  const answerPage = (address: string, answer: 'yes' | 'no') =>
    call(`POST ${new URL(address).pathname}` as `POST /${string}`, `answer=${answer}`, FORM);

  async function getStatuses({ app }: Deal, payIns: PayIn[]): Promise<string[]> {
    const transactionIds = payIns.map(({ id }) => String(id));
    return (await read(app.transactions.getPaymentStatus({ transactionIds }))).map(({ status }) => status);
  }

  const getOffer = ({ app, ...offer }: Deal) => read(app.rides.getRideOffer(offer));
  const getBalance = async ({ authentication }: App) =>
    (await read(authentication.validateToken())).data.balance;

  test('a card pays what the wallet does not cover, and the carrier gets their share after the delivery', async () => {
    const deal = await prepare('paul', 1022, 3014);
    const tom = await openApp('tom');
    const before = await getBalance(tom);
    const payIns = await payByCard(deal, '4970100000007777', true);
    assert.deepEqual(
      payIns.map(({ payment_method_code }) => payment_method_code),
      ['wallet', 'credit_card'],
    );
    assert.deepEqual(await getStatuses(deal, payIns), ['created', 'created']);
    const methods = await deal.app.checkout.getOfferAvailablePaymentMethods(deal);
    assert.deepEqual(
      [methods.status, !methods.ok && methods.data.code],
      [422, 'cannot_pay_during_payin_processing'],
    );

    pass(1500);
    assert.deepEqual(await getStatuses(deal, payIns), ['succeeded', 'succeeded']);
    assert.equal((await getOffer(deal)).state, 'accepted');
    assert.equal(await getBalance(deal.app), 0);
    const { transactions } = await read(deal.app.transactions.paginateTransactions({ page: 1, per_page: 2 }));
    assert.deepEqual(transactions.map(({ type, amount }) => `${type} ${amount}`).sort(), [
      'PayIn 5000',
      'WalletToWallet 3000',
    ]);
    const card = (await read(deal.app.checkout.getCreditCards())).at(-1);
    assert.deepEqual([card?.hidden_card_number, card?.state], ['497010XXXXXX7777', 'validated']);

    const { information } = await read(tom.rides.getRideDeliveryInfos(deal));
    assert.equal(information?.to_contact_name, 'Jeanne Martin');
    await read(tom.rides.confirmPickUp(deal));
    await read(deal.app.rides.completeRide(deal));
    assert.equal((await getBalance(tom)) - before, 7200);
    const kept = (await read(tom.rides.getRideDeliveryInfos(deal))).information;
    assert.deepEqual(kept, {
      from_postal_code: '69001',
      from_city: 'Lyon',
      to_postal_code: '38000',
      to_city: 'Grenoble',
    });
  });

  test('a payment fails and takes no money if the payer refuses, closes or never opens the bank page', async () => {
    const deal = await prepare('paul', 1022, 3014);
    const charge = async () => {
      const payIns = await payByCard(deal, '4970100000003333');
      return { payIns, page: payIns[1]?.mangopay_json?.SecureModeRedirectURL ?? '' };
    };
    const refused = await charge();
    const page = await call(`GET ${new URL(refused.page).pathname}` as `GET /${string}`);
    assert.match(page.body, /50,00\s€/);
    assert.equal((await deal.app.checkout.getOfferAvailablePaymentMethods(deal)).status, 200);
    const { headers } = await answerPage(refused.page, 'no');
    assert.match(headers.location ?? '', /^velmaro:\/\/checkout-response\?transactionId=/);
    assert.equal((await deal.app.checkout.getOfferAvailablePaymentMethods(deal)).status, 422);
    pass(1500);
    assert.deepEqual(await getStatuses(deal, refused.payIns), ['failed', 'failed']);
    assert.equal((await getOffer(deal)).state, 'created');
    assert.equal(await getBalance(deal.app), 3000);

    // Three unconfirmed payments: the bank's page of `closed` is opened and closed again, the page of `unopened` is
    // never opened, and `left` is replaced by the next payment.
    const closed = await charge();
    const { pathname } = new URL(closed.page);
    await call(`GET ${pathname}` as `GET /${string}`);
    pass(4000);
    await call(`POST ${pathname}/calls` as `POST /${string}`);
    pass(4000);
    assert.deepEqual(await getStatuses(deal, closed.payIns), ['created', 'created']);
    pass(1000);
    assert.deepEqual(await getStatuses(deal, closed.payIns), ['failed', 'failed']);
    const unopened = await charge();
    pass(30_000);
    assert.deepEqual(await getStatuses(deal, unopened.payIns), ['failed', 'failed']);
    const left = await charge();
    // While the payer has not answered, the checkout shows what the next payment would take.
    await call('PATCH /sandbox/users/paul@velmaro.test', { balance: 2000 });
    assert.equal((await getOffer(deal)).price_to_pay, 6000);
    const confirmed = await charge();
    assert.deepEqual(await getStatuses(deal, left.payIns), ['canceled', 'canceled']);
    await answerPage(confirmed.page, 'yes');
    pass(1500);
    assert.deepEqual(await getStatuses(deal, confirmed.payIns), ['succeeded', 'succeeded']);
  });

  test('large amounts can be paid in instalments', async () => {
    const deal = await prepare('sophie', 1004, 3005);
    const { payment_methods_available: methods } = await read(
      deal.app.checkout.getOfferAvailablePaymentMethods(deal),
    );
    const schedule =
      z
        .array(availablePaymentMethodSchema)
        .parse(methods)
        .find(({ id }) => id === 'floa4x')?.payment_schedule ?? [];
    assert.equal(
      schedule.reduce((total, { amount }) => total + amount, 0),
      61_200,
    );
    assert.deepEqual(schedule.map(({ rank }) => rank).sort(), [1, 2, 3, 4]);

    const left = await read(payInInstalments(deal));
    const { headers } = await answerPage(left[0]?.floa_redirection_url ?? '', 'no');
    assert.equal(headers.location, `${CALLBACKS}/back`);
    assert.deepEqual(await getStatuses(deal, left), ['canceled']);

    const payIns = await read(payInInstalments(deal));
    await answerPage(payIns[0]?.floa_redirection_url ?? '', 'yes');
    pass(1500);
    assert.deepEqual(await getStatuses(deal, payIns), ['succeeded']);
    const { transactions } = await read(deal.app.transactions.paginateTransactions({ page: 1, per_page: 1 }));
    assert.deepEqual([transactions[0]?.amount, transactions[0]?.payment_method_code], [60_000, 'floa4x']);
  });

  test('the setting `pay_ins` keeps payments pending or makes them fail', async () => {
    const deal = await prepare('paul', 1021, 3013);
    const decide = (pay_ins: string) => call('PATCH /sandbox/settings', { pay_ins });
    await decide('hold');
    const payIns = await read(deal.app.checkout.chargeWallet(deal));
    pass(60_000);
    assert.deepEqual(await getStatuses(deal, payIns), ['created']);
    await decide('fail');
    assert.deepEqual(await getStatuses(deal, payIns), ['failed']);
    const next = await read(deal.app.checkout.chargeWallet(deal));
    pass(1500);
    assert.deepEqual(await getStatuses(deal, next), ['failed']);
    assert.equal(await getBalance(deal.app), 3000);
  });

  test('a wallet can pay the whole price; the payment fails if the balance is too low when it completes', async () => {
    const deal = await prepare('paul', 1021, 3013);
    const emptied = await read(deal.app.checkout.chargeWallet(deal));
    await call('PATCH /sandbox/users/paul@velmaro.test', { balance: 100 });
    pass(1500);
    assert.deepEqual(await getStatuses(deal, emptied), ['failed']);
    assert.equal(await getBalance(deal.app), 100);
    assert.equal((await deal.app.checkout.chargeWallet(deal)).status, 422);

    await call('PATCH /sandbox/users/paul@velmaro.test', { balance: 500 });
    const payIns = await read(deal.app.checkout.chargeWallet(deal));
    pass(1500);
    assert.deepEqual(await getStatuses(deal, payIns), ['succeeded']);
    assert.equal(await getBalance(deal.app), 0);
  });

  test('insurance and coupons change the price; an offer that costs nothing is booked without payment', async () => {
    const deal = await prepare('sophie', 1002, 3001);
    const { app, ...offer } = deal;
    const { insurances } = await read(app.insurances.getInsurances());
    assert.deepEqual(
      z
        .array(insurancePlanSchema)
        .parse(insurances)
        .map(({ id }) => id),
      [12, 7, 9],
    );
    const insured = offerSchema.parse(await read(app.checkout.applyInsurance({ ...offer, insurance: '7' })));
    assert.deepEqual([insured.insurance?.max, insured.price_to_pay], [1000, 7000]);
    assert.equal((await app.checkout.applyCoupon({ ...offer, code: 'RIEN' })).status, 422);
    const coupon = await read(app.checkout.applyCoupon({ ...offer, code: 'bienvenue5' }));
    assert.deepEqual([coupon.coupon_code, coupon.coupon_value], ['BIENVENUE5', 500]);
    assert.equal((await getOffer(deal)).price_to_pay, 6500);
    assert.equal((await app.checkout.completeRideWithoutPayment(offer)).status, 422);

    // "OFFERT" covers the whole price. Without the insurance it covers less, and the difference is not refunded.
    await read(app.checkout.applyCoupon({ ...offer, code: 'OFFERT' }));
    const free = await read(app.checkout.applyInsurance({ ...offer, insurance: null }));
    assert.deepEqual([free.coupon_value, free.price_to_pay, free.checkout_price_to_refund], [5000, 0, 0]);
    assert.equal((await read(app.checkout.completeRideWithoutPayment(offer))).state, 'accepted');
    assert.equal(await getBalance(app), 0);
  });

  test('money paid for a cancelled booking pays for the next one, and the rest is refunded', async () => {
    const [sophie, karim, lea] = [await openApp('sophie'), await openApp('karim'), await openApp('lea')];
    const rideId = 1010;
    const reasonId = 'no_news_from_rider';
    await read(sophie.rides.validateCancellation({ rideId, reasonId, republishRide: true }));
    const { cancellation } = await read(karim.rides.getRideOffer({ rideId, offerId: 3008 }));
    const offerCancellationId = cancellation?.id ?? 0;
    const action = 'validate';
    await read(
      karim.rides.cancellationContestationAction({ rideId, offerId: 3008, offerCancellationId, action }),
    );
    const { id } = await read(lea.rides.createRideOffer({ rideId, price: 1800, message: 'Bonjour' }));

    const deal = await prepare('sophie', rideId, id);
    const { price_on_wallet, price_to_pay, checkout_price_to_refund } = await getOffer(deal);
    assert.deepEqual([price_on_wallet, price_to_pay, checkout_price_to_refund], [5000, 0, 3000]);
    await read(sophie.checkout.completeRideWithoutPayment(deal));
    assert.equal(await getBalance(sophie), 3000);

    // Sophie's payment offers the invoice, although she made it for the carrier whose booking was cancelled.
    await call('PATCH /sandbox/rides/1010', { delivery_state: 'picked_up' });
    await read(sophie.rides.completeRide({ rideId }));
    const { transactions } = await read(sophie.transactions.paginateTransactions({ page: 1, per_page: 50 }));
    const payment = transactions.find(({ type, ride }) => type === 'PayIn' && ride?.id === rideId);
    assert.equal(payment?.billing_documents_available, true);
  });

  test('an offer of a banned carrier cannot be booked', async () => {
    const deal = await prepare('sophie', 1005, 3006);
    await read(deal.app.checkout.applyCoupon({ ...deal, code: 'OFFERT' }));
    assert.equal((await deal.app.checkout.completeRideWithoutPayment(deal)).status, 422);
    await call('PATCH /sandbox/users/victor@velmaro.test', { banned: false });
    assert.equal((await deal.app.checkout.completeRideWithoutPayment(deal)).status, 200);
  });

  test('the provider refuses invalid cards, and users can charge only their own cards', async () => {
    const deal = await prepare('paul', 1022, 3014);
    const { app, ...offer } = deal;
    const cases: [changes: Record<string, string>, message: string][] = [
      [{ cardNumber: '4970' }, 'CARD_NUMBER_FORMAT_ERROR'],
      [{ cardExpirationDate: '0120' }, 'PAST_EXPIRY_DATE_ERROR'],
      [{ cardVerificationNumber: '12' }, 'CVV_FORMAT_ERROR'],
      [{ cardNumber: '4970100000005555' }, 'CARD_REFUSED'],
      [{ cardNumber: '4970100000007773' }, 'CVV_FORMAT_ERROR'],
    ];
    for (const [changes, ResultMessage] of cases) {
      const { status, body } = await registerCard(deal, changes);
      assert.deepEqual([status, body], [422, { ResultMessage }]);
    }
    assert.equal((await registerCard(deal, { accessKey: 'x' })).status, 403);

    const refused = await payByCard(deal, '4970100000004444', true);
    pass(1500);
    assert.deepEqual(await getStatuses(deal, refused), ['failed', 'failed']);
    const cards = z.array(creditCardSchema).parse(await read(app.checkout.getCreditCards()));
    assert.deepEqual(
      cards.map(({ state }) => state),
      ['validated', 'validated', 'created', 'created'],
    );
    const charge = (cardRegisteredId = '', returnUrl = RETURN_URL) =>
      app.checkout.chargeRegisteredCard({ ...offer, cardRegisteredId, returnUrl });
    const [good, expired] = cards.map((card) => card.mangopay_card_id);
    assert.equal((await charge(expired)).status, 422);
    assert.equal((await charge('card_of_somebody_else')).status, 422);
    assert.equal((await charge(good, 'https://a.example')).status, 422);
    assert.equal((await charge(good)).status, 200);
  });

  test('delivery addresses can be saved for later rides, and cannot change after the booking', async () => {
    const { app, rideId } = await prepare('paul', 1022, 3014);
    const picked = { ...TYPED_ADDRESSES, from_lat: 45.76, from_lng: 4.83, save_from_address: true };
    const write = (deliveryInfos: object) => app.rides.updateRideDeliveryInfos({ rideId, deliveryInfos });
    await read(write(picked));
    const { information } = await read(write(picked));
    const infos = rideDeliveryInfosSchema.parse(information);
    assert.deepEqual(infos.from_delivery_point?.geo_point, {
      street_number: '12',
      street_name: 'Rue du Moulin',
      postal_code: '69001',
      city: 'Lyon',
      department: 'Rhône',
      region: 'Auvergne-Rhône-Alpes',
      country_name: 'France',
      country_alpha2: 'fr',
      lat: 45.76,
      lng: 4.83,
    });
    const saved = await read(app.profile.getPaginatedDeliveryPoints({ page: 1, perPage: 10 }));
    assert.equal(saved.total_count, 1);

    const refused = await write({ from_address: '', from_city: 'Lyon' });
    assert.deepEqual(!refused.ok && refused.data.errors, {
      from_address: ['est invalide'],
      full_messages: ['est invalide'],
    });
    await read(write({ insurance_firstname: 'Paul', insurance_country: 'France' }));
    const whole = (await read(app.rides.getRideDeliveryInfos({ rideId }))).information;
    assert.deepEqual([whole?.from_city, whole?.insurance_firstname], ['Lyon', 'Paul']);

    const sophie = await openApp('sophie');
    const change = (deliveryInfos: object) =>
      sophie.rides.updateRideDeliveryInfos({ rideId: 1010, deliveryInfos });
    assert.equal((await change(TYPED_ADDRESSES)).status, 422);
    assert.equal((await change({ insurance_firstname: 'Sophie' })).status, 200);
  });

  test('only the ride’s owner can open the checkout, pay and use coupons', async () => {
    const people = [await signIn('paul'), await signIn('tom'), await signIn('lea')] as const;
    const statuses = (target: `${string} /${string}`, body?: object) =>
      Promise.all(people.map(async (person) => (await person(target, body)).status));
    const checkout = '/rides/1022/offers/3014/checkouts';
    // Each list has the statuses for the owner, the carrier and a stranger.
    assert.deepEqual(await statuses(`GET ${checkout}/payment_methods_available`), [200, 403, 403]);
    assert.deepEqual(await statuses(`POST ${checkout}/charge`), [422, 403, 403]);
    assert.deepEqual(
      await statuses('POST /coupons', { code: 'OFFERT', ride_id: 1022, offer_id: 3014 }),
      [200, 403, 403],
    );
    assert.deepEqual(await statuses('GET /rides/1024/ride_delivery_information/'), [200, 200, 403]);
    assert.equal((await people[1]('DELETE /credit_cards/1')).status, 403);
    assert.deepEqual(
      await statuses('POST /coupons', { code: 'OFFERT', ride_id: 1021, offer_id: 3014 }),
      [404, 403, 403],
    );
  });
});

async function read<Data>(response: Promise<ApiResponse<Data>>): Promise<Data> {
  const answer = await response;
  if (!answer.ok) assert.fail(`${answer.status} ${JSON.stringify(answer.data)}`);
  return answer.data;
}
