import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Clock, toFrenchDay } from '../clock';
import { countConversationsAwaiting } from '../rules/conversations';
import { findRideToRate, getRatingSummary } from '../rules/ratings';
import { createStore } from '../store/store';
import { seed } from './seed';

test('newcomers and browser tests find the deals that they know', () => {
  const store = createStore(new Clock());
  seed(store);
  const unrated = store.users.all().filter(({ id }) => findRideToRate(store, id));
  assert.deepEqual(
    unrated.map(({ firstname }) => firstname),
    ['Emma'],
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
  // Every booked ride has its offer, its slots and what its owner paid.
  for (const ride of store.rides.filter(({ state }) => state === 'in_progress' || state === 'completed')) {
    const offer = store.offers.require(ride.accepted_offer_id);
    assert.ok(offer.ride_id === ride.id && offer.pickup_slot && offer.booked_amounts, ride.title);
  }
});
