import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { z } from 'zod';
import { offerSchema } from '../../src/api/records/offer';
import { cancellationReasonSchema } from '../../src/api/records/offerCancellation';
import { offerProposalSchema } from '../../src/api/records/offerProposal';
import { rideConversationSchema } from '../../src/api/records/rideConversation';
import { rideRatingSchema } from '../../src/api/records/rideRating';
import { Clock } from '../clock';
import { bookOffer } from '../rules/bookings';
import { cancelBooking, settleCancellation } from '../rules/cancellations';
import { republishRide } from '../rules/rides';
import { seed } from '../seed/seed';
import { createStore } from '../store/store';
import { useSandbox } from '../testing';

type Person = Awaited<ReturnType<ReturnType<typeof useSandbox>['signIn']>>;

describe('a deal between two people', () => {
  const { call, signIn, follow } = useSandbox();

  async function signInAll<Names extends string[]>(...names: Names) {
    return (await Promise.all(names.map(signIn))) as { [Index in keyof Names]: Person };
  }

  test('is negotiated by messages and price proposals, and both people receive events', async () => {
    const [sophie, lea] = await signInAll('sophie', 'lea');
    const [sophieHears, leaHears] = [await follow(sophie), await follow(lea)];
    const both = async () => {
      const heard = await leaHears();
      assert.deepEqual(await sophieHears(), heard);
      return heard;
    };

    const offers = '/rides/1001/offers' as const;
    const first = { offer: { ride_id: 1001, price: 4500, message: ' Bonjour <b>Sophie</b>' } };
    const { body: offer } = await lea(`POST ${offers}`, first);
    assert.deepEqual([offer.state, offer.price, offer.fees], ['without_price', 5000, 500]);
    assert.match((await sophieHears()).join(), /^new-conversation,new-message \d+$/);
    assert.deepEqual(await leaHears(), []);
    assert.equal(
      (await lea(`POST ${offers}`, first)).body.error,
      'Vous avez déjà fait une proposition sur cette annonce.',
    );

    const talk = `/rides/1001/conversations/${offer.conversation_id}` as const;
    const unread = await sophie(`GET ${talk}`);
    assert.equal(unread.body.actions_needed_or_unread_messages_count, 1);
    assert.equal(unread.body.messages[0].message, first.offer.message);
    assert.deepEqual(await both(), [`read-message ${offer.conversation_id}`]);
    assert.equal((await sophie(`GET ${talk}`)).body.actions_needed_or_unread_messages_count, 0);
    assert.deepEqual(await both(), []);

    await lea(`DELETE ${talk}/trash`);
    assert.equal((await lea('GET /conversations?mailbox=inbox')).body.conversations.length, 0);
    assert.equal((await sophie(`POST ${talk}/messages`, { message: { body: '' } })).status, 422);
    await sophie(`POST ${talk}/messages`, { message: { body: 'Bonjour Léa' } });
    assert.deepEqual(await leaHears(), [`new-message ${offer.conversation_id}`]);
    assert.equal((await lea('GET /conversations?mailbox=inbox&search=sophie')).body.conversations.length, 1);

    const proposals = `${offers}/${offer.id}/offer_proposals` as const;
    const { body: refusal } = await lea(`POST ${proposals}`, { price: 99, message: '' });
    assert.deepEqual(refusal.errors.offer, ['est invalide']);
    const { body: low } = await lea(`POST ${proposals}`, { price: 4000, message: '' });
    assert.deepEqual([low.price, low.rider_price], [4444, 4000]);
    assert.deepEqual(await both(), [`new-offer-proposal ${low.id}`, `offer-state-changed ${offer.id}`]);
    await sophie(`POST ${proposals}/${low.id}/reject`);
    assert.deepEqual(await both(), [`offer-proposal-state-changed ${low.id}`]);
    const { body: counter } = await sophie(`POST ${proposals}`, { price: 4800, message: '' });
    assert.equal((await sophie(`GET ${offers}/${offer.id}`)).body.price, 4444);
    assert.equal((await sophie(`POST ${proposals}/${counter.id}/accept`)).status, 403);
    await lea(`POST ${proposals}/${counter.id}/accept`);
    assert.equal((await sophie(`GET ${offers}/${offer.id}`)).body.price, 4800);
    assert.equal((await lea(`POST ${proposals}/${counter.id}/reject`)).status, 422);

    await both();
    await lea(`POST ${offers}/${offer.id}/reject`);
    assert.deepEqual(await both(), [
      `offer-state-changed ${offer.id}`,
      `new-message ${offer.conversation_id}`,
    ]);
    assert.match((await sophie(`GET ${talk}`)).body.messages.at(-1).message, />Léa<\/a> a retiré/);
    assert.equal((await lea(`POST ${offers}`, first)).status, 422);
  });

  test('may start with the ride’s owner, who can contact carriers with a matching alert', async () => {
    const [sophie, karim] = await signInAll('sophie', 'karim');
    const karimHears = await follow(karim);
    const ask = (person: Person, user_id: number) =>
      person('POST /rides/1001/offers', { offer: { user_id, price: 5000, message: 'Bonjour' } });
    assert.equal((await ask(sophie, 3)).status, 422);
    assert.equal((await ask(karim, 11)).status, 403);
    const { body: offer } = await ask(sophie, 2);
    assert.deepEqual([offer.state, offer.user_id, offer.price], ['without_price', 2, 5000]);
    assert.deepEqual(await karimHears(), ['new-conversation', `new-message ${offer.conversation_id}`]);
    assert.equal((await ask(sophie, 2)).body.error, 'Vous avez déjà contacté ce transporteur.');
  });

  test('ends with a delivery that is confirmed, paid and rated', async () => {
    const [sophie, karim] = await signInAll('sophie', 'karim');
    const [sophieHears, karimHears] = [await follow(sophie), await follow(karim)];
    const complete = (person: Person, code?: number) =>
      person('POST /rides/1010/complete', { delivery_confirmation_code: code });

    assert.match((await complete(karim, 4821)).body.error, /collecte/);
    assert.equal((await karim('POST /rides/1010/offers/3008/deliveries/pick_up')).status, 200);
    const changed = ['ride-state-changed 1010', 'offer-state-changed 3008'];
    assert.deepEqual(await sophieHears(), changed);
    assert.deepEqual(await karimHears(), changed);
    assert.equal((await karim('POST /rides/1010/offers/3008/deliveries/pick_up')).status, 422);

    assert.equal((await complete(karim)).body.error, 'Le code de confirmation est requis.');
    assert.equal((await complete(karim, 1)).body.error, 'Le code de confirmation est incorrect.');
    assert.equal((await complete(karim, 4821)).status, 200);
    assert.deepEqual(await sophieHears(), [...changed, 'new-message 5008']);
    assert.equal((await karim('GET /auth/validate_token')).body.data.balance, 1250 + 4500);
    assert.equal((await complete(sophie)).status, 422);

    const rating = { rating: 5, comment: 'Parfait', ride_id: 1010, evaluator_id: 1, user_id: 2 };
    const rate = (changes: object) =>
      sophie('POST /rides/1010/ratings', { ride_rating: { ...rating, ...changes } });
    assert.equal((await rate({ user_id: 11 })).status, 403);
    assert.equal((await rate({ evaluator_id: 2, user_id: 1 })).status, 403);
    assert.equal((await rate({ rating: 6 })).status, 422);
    assert.equal((await rate({})).status, 200);
    assert.equal((await rate({})).status, 422);
    assert.deepEqual((await karim('GET /users/last_completed_order_with_no_rating')).body, {
      ride_id: 1010,
      user_id: 1,
    });
  });

  test('refuses a carrier’s delivery code after ten wrong ones; the owner confirms without a code', async () => {
    const [sophie, ines] = await signInAll('sophie', 'ines');
    const guess = (code: number) => ines('POST /rides/1011/complete', { delivery_confirmation_code: code });
    for (let code = 1000; code < 1010; code += 1) assert.equal((await guess(code)).status, 422);
    assert.equal((await guess(2750)).status, 429);
    assert.equal((await sophie('POST /rides/1011/complete', {})).status, 200);
  });

  test('is booked at once on a prepaid ride; after a cancellation, only the owner may republish the ride', async () => {
    const [claire, karim, lea] = await signInAll('claire', 'karim', 'lea');
    const { body: ride } = await karim('GET /rides/1031');
    const [morning, afternoon] = ride.seller_availabilities;
    const [sameMorning, evening] = ride.buyer_availabilities;
    const take = (person: Person, pickup_slot: object, deposit_slot: object) =>
      person('POST /rides/1031/offers', { offer: { message: 'Je livre', pickup_slot, deposit_slot } });

    assert.equal((await take(karim, afternoon, sameMorning)).status, 422);
    assert.equal((await take(karim, { ...morning, slot: 'all_day' }, evening)).status, 422);
    const { body: offer } = await take(karim, morning, evening);
    assert.deepEqual([offer.state, offer.delivery_state], ['accepted', 'to_pick_up']);
    assert.match((await take(lea, morning, evening)).body.error, /plus disponible/);
    const talk = `/rides/1031/conversations/${offer.conversation_id}/messages` as const;
    assert.equal((await karim(`POST ${talk}`, { message: { body: 'Bonjour' } })).status, 422);

    const cancel = (person: Person, reason: string, flags: object) =>
      person('POST /rides/1031/cancel', { ride_cancellation: { reason, ...flags } });
    const agree = async (person: Person, offerId: number) => {
      const { cancellation } = (await person(`GET /rides/1031/offers/${offerId}`)).body;
      const path = `/rides/1031/offers/${offerId}/offer_cancellations/${cancellation.id}` as const;
      return (await person(`POST ${path}/validate`)).status;
    };
    assert.equal((await cancel(claire, 'auto/no_news_from_rider', { delete_ride: true })).status, 422);
    const { body } = await cancel(claire, 'auto/no_news_from_rider', { republish_ride: true });
    assert.equal(body.ride.state, 'in_progress');
    assert.deepEqual([await agree(claire, offer.id), await agree(karim, offer.id)], [403, 200]);
    assert.equal((await claire('GET /rides/1031')).body.state, 'published');

    const next = (await take(lea, morning, evening)).body;
    const { price, price_on_wallet, price_to_pay } = (await claire(`GET /rides/1031/offers/${next.id}`)).body;
    assert.deepEqual([price_on_wallet, price_to_pay], [price, 0]);

    const readBalance = async () => (await claire('GET /auth/validate_token')).body.data.balance;
    const balance = await readBalance();
    assert.equal((await cancel(lea, 'auto/can_not_ride_anymore', { republish_ride: true })).status, 422);
    assert.equal((await cancel(lea, 'auto/can_not_ride_anymore', { delete_ride: true })).status, 200);
    assert.equal(await agree(claire, next.id), 200);
    assert.equal((await claire('GET /rides/1031')).body.state, 'removed');
    assert.equal(await readBalance(), balance + price);
  });

  test('can be cancelled: money is refunded and shared; a contested cancellation stays open', async () => {
    const [emma, karim, sophie, tom] = await signInAll('emma', 'karim', 'sophie', 'tom');
    const karimHears = await follow(karim);
    const emmaHears = await follow(emma);
    const { rider_price, cancellation: late } = (await karim('GET /rides/1042/offers/3018')).body;
    assert.equal(late.is_late, true);
    await karim(`POST /rides/1042/offers/3018/offer_cancellations/${late.id}/validate`);
    assert.deepEqual(await emmaHears(), ['ride-state-changed 1042', 'offer-state-changed 3018']);
    assert.deepEqual(await karimHears(), ['ride-state-changed 1042', 'offer-state-changed 3018']);
    const half = Math.round(rider_price / 2);
    assert.equal((await karim('GET /auth/validate_token')).body.data.balance, 1250 + half);
    assert.equal((await emma('GET /auth/validate_token')).body.data.balance, rider_price - half);

    const { cancellation } = (await sophie('GET /rides/1012/offers/3010')).body;
    const path = `/rides/1012/offers/3010/offer_cancellations/${cancellation.id}` as const;
    assert.equal((await sophie(`POST ${path}/contest`)).status, 200);
    assert.equal((await sophie(`POST ${path}/validate`)).status, 422);
    await call('PATCH /sandbox/rides/1012', { cancellation: 'drop' });
    assert.equal((await tom('GET /rides/1012/offers/3010')).body.state, 'accepted');
  });

  test('rejects the offers of other carriers when booked, and reopens them when the ride is republished', () => {
    const store = createStore(new Clock());
    seed(store);
    const [untouched, booked] = [store.offers.require(3002), store.offers.require(3003)];
    bookOffer(store, booked);
    assert.equal(untouched.state, 'rejected');
    cancelBooking(store, booked, store.users.require(1), {
      reason: 'no_news_from_rider',
      republishRide: true,
      deleteRide: false,
    });
    settleCancellation(store, booked);
    assert.deepEqual([untouched.state, booked.state], ['without_price', 'cancelled']);
    const [ride, paused] = [store.rides.require(1003), store.rides.require(1007)];
    assert.equal(ride.price_on_wallet, booked.price);
    // "republished" is for a ride that has lost its carrier, "published" for one that was paused.
    republishRide(store, paused);
    const events = [ride, paused].map(({ history }) => history.at(-1)?.event_name);
    assert.deepEqual(events, ['republished', 'published']);
  });

  test('is accessible only to the ride’s owner and the carrier', async () => {
    const people = await signInAll('sophie', 'karim', 'lea');
    const statuses = (target: Parameters<Person>[0], body?: object) =>
      Promise.all(people.map(async (person) => (await person(target, body)).status));
    // Each list has the statuses for the owner, the carrier and a stranger.
    assert.deepEqual(await statuses('GET /rides/1002/offers/3001'), [200, 200, 403]);
    assert.deepEqual(await statuses('GET /rides/1002/conversations/5001'), [200, 200, 403]);
    // Sophie sees Karim's phone number only in the conversation whose delivery is in progress, not in their other one.
    const phones = ['/rides/1010/conversations/5008', '/rides/1002/conversations/5001'].map(
      async (path) => (await people[0]?.(`GET ${path}` as 'GET /'))?.body.receivers[0].phone,
    );
    assert.deepEqual(await Promise.all(phones), ['+33 6 00 00 00 02', undefined]);
    assert.deepEqual(await statuses('GET /rides/1002/conversations'), [200, 403, 403]);
    assert.deepEqual(await statuses('PUT /rides/1002/offers/3001', { offer: {} }), [422, 403, 403]);
    assert.deepEqual(
      await statuses('POST /conversations/batch_trash', { conversation_ids: [5001] }),
      [200, 200, 403],
    );
    assert.deepEqual(await statuses('POST /rides/1010/cancel', {}), [422, 422, 403]);
    assert.deepEqual(await statuses('POST /rides/1002/offers/3001/reject'), [403, 200, 403]);
    // Conversation 5008 is not found here, because it belongs to another ride.
    assert.deepEqual(await statuses('GET /rides/1002/conversations/5008'), [404, 404, 404]);

    await call('PATCH /sandbox/users/karim@velmaro.test', { banned: true, keep_sessions: true });
    const message = { message: { body: 'Bonjour' } };
    assert.deepEqual(
      await statuses('POST /rides/1010/conversations/5008/messages', message),
      [422, 403, 403],
    );
    assert.deepEqual(await statuses('GET /rides/1010/conversations/5008'), [200, 200, 403]);
  });

  test('has records that match the app’s schemas', async () => {
    const [sophie, karim] = await signInAll('sophie', 'karim');
    const cases: [Person, Parameters<Person>[0], z.ZodType][] = [
      [karim, 'GET /offers/rider?per_page=50', z.object({ offers: z.array(offerSchema) })],
      [sophie, 'GET /rides/1012/offers/3010', offerSchema],
      [
        sophie,
        'GET /conversations?per_page=50',
        z.object({ conversations: z.array(rideConversationSchema) }),
      ],
      [sophie, 'GET /rides/1003/offers/3004/offer_proposals', z.array(offerProposalSchema)],
      [sophie, 'GET /rides/1013/ratings', z.object({ ratings: z.array(rideRatingSchema) })],
      [
        karim,
        'GET /rides/1010/offers/3008/offer_cancellations/reasons_available',
        z.object({ reasons_available: z.array(cancellationReasonSchema).length(5) }),
      ],
    ];
    for (const [person, target, schema] of cases) {
      const { error } = schema.safeParse((await person(target)).body);
      assert.equal(error && `${target}: ${z.prettifyError(error)}`, undefined);
    }
  });
});
