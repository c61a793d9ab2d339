import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Clock, toFrenchDay } from '../clock';
import type { Point } from '../geo/distances';
import { countConversationsAwaiting } from '../rules/conversations';
import { estimatePrices } from '../rules/estimates';
import { findRideToRate, getRatingSummary } from '../rules/ratings';
import type { RideRecord } from '../store/records';
import { createStore } from '../store/store';
import { seed } from './seed';

test('the seed has the ratings, messages and bookings on which browser tests rely', () => {
  const store = createStore(new Clock());
  seed(store);
  const unrated = store.users.filter(
    ({ id, role }) => role !== 'developer' && findRideToRate(store, id) !== undefined,
  );
  assert.deepEqual(
    unrated.map(({ firstname }) => firstname),
    ['Emma', 'Bruno'],
  );
  assert.deepEqual(getRatingSummary(store, 2), { rate: 4.5, rating_count: 4 });
  assert.equal(getRatingSummary(store, 4).rating_count, 11);
  assert.deepEqual(getRatingSummary(store, 3), { rate: null, rating_count: 0 });
  assert.equal(countConversationsAwaiting(store, 3), 0);

  const guitar = store.messages.filter(({ conversation_id }) => conversation_id === 5008);
  assert.equal(guitar.length, 12);
  assert.equal(new Set(guitar.map(({ created_at }) => toFrenchDay(new Date(created_at)))).size, 3);
  assert.deepEqual(
    guitar.filter(({ read_by }) => !read_by.includes(1)),
    guitar.slice(-1),
  );
  // Every booked ride needs an offer with a pickup slot and the paid amounts.
  for (const ride of store.rides.filter(({ state }) => state === 'in_progress' || state === 'completed')) {
    const offer = store.offers.require(ride.accepted_offer_id);
    assert.ok(offer.ride_id === ride.id && offer.pickup_slot && offer.booked_amounts, ride.title);
  }
});

test('seeded rides and saved routes are as complete as those that the app creates', () => {
  const store = createStore(new Clock());
  seed(store);
  for (const ride of store.rides.all()) {
    for (const { photos } of ride.objects) assert.ok(photos.length <= 5, ride.title);
    if (ride.is_automatic) {
      const { delivery_information: information, seller_tracking, buyer_tracking, history } = ride;
      assert.ok(information?.from && information.to && seller_tracking && buyer_tracking, ride.title);
      assert.equal(history[0]?.event_name, ride.state === 'api_pending' ? undefined : 'published');
    }
    if (ride.price_formula) {
      const isMove = ride.environment === 'relocation';
      const { from, to, volume } = ride as RideRecord & Record<'from' | 'to', Point>;
      assert.equal(ride.price, estimatePrices({ volume, isMove, from, to })[ride.price_formula], ride.title);
    }
  }
  // Every seeded route has a volume and a vehicle, without which the app's form could not save it.
  for (const { volume, vehicule_type } of store.routes.all()) assert.ok(volume && vehicule_type);
});
