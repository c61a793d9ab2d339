import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { Clock } from '../clock';
import type { OfferRecord, RideRecord } from '../store/records';
import { createStore } from '../store/store';
import { seedPeople } from '../seed/people';
import { useSandbox } from '../testing';
import { requireRide, type Who } from './who';

describe('who may call an operation', () => {
  const { call, signIn } = useSandbox();

  test('an invalid session gets 401; an unfinished account gets 403 except for checking its session', async () => {
    const [sophie, alice, yanis] = await Promise.all(['sophie', 'alice', 'yanis'].map(signIn));
    assert.ok(sophie && alice && yanis);
    const forged = { ...sophie.session, 'access-token': 'x' };
    const borrowed = { ...sophie.session, uid: 'alice@velmaro.test' };
    assert.equal((await call('GET /api/v1/auth/validate_token')).status, 401);
    assert.equal((await call('GET /api/v1/auth/validate_token', undefined, forged)).status, 401);
    assert.equal((await call('GET /api/v1/auth/validate_token', undefined, borrowed)).status, 401);
    for (const unfinished of [alice, yanis]) {
      assert.equal((await unfinished('GET /auth/validate_token')).status, 200);
      assert.equal((await unfinished('GET /delivery_points')).status, 403);
    }
    assert.equal((await sophie('GET /delivery_points')).status, 200);
  });

  test('a revoked session may delete its push token, but do nothing else', async () => {
    const sophie = await signIn('sophie');
    await call('DELETE /sandbox/sessions', { email: 'sophie@velmaro.test' });
    assert.equal((await sophie('GET /auth/validate_token')).status, 401);
    assert.equal((await sophie('POST /auth/push_token', { expo_token: { token: 'a' } })).status, 401);
    assert.equal((await sophie('DELETE /auth/push_token', { expo_token: { token: 'a' } })).status, 200);
  });

  test('each access code admits only its own people to a ride', () => {
    const store = createStore(new Clock());
    seedPeople(store);
    const [owner, carrier, booked, stranger] = [1, 2, 11, 12];
    const ride = { id: 1, owner_id: owner, accepted_offer_id: 8 } as RideRecord;
    store.rides.add(ride);
    store.offers.add({ id: 7, ride_id: 1, user_id: carrier } as OfferRecord);
    store.offers.add({ id: 8, ride_id: 1, user_id: booked } as OfferRecord);
    store.offers.add({ id: 9, ride_id: 2, user_id: carrier } as OfferRecord);

    const cases: [who: Who, params: Record<string, string>, allowed: number[]][] = [
      ['O', { rideId: '1' }, [owner]],
      ['K', { rideId: '1', offerId: '7' }, [carrier]],
      ['P', { rideId: '1', offerId: '7' }, [owner, carrier]],
      ['B', { rideId: '1' }, [owner, booked]],
    ];
    for (const [who, params, allowed] of cases) {
      for (const id of [owner, carrier, booked, stranger]) {
        const attempt = () => requireRide(store, who, store.users.require(id), { params, headers: {} });
        if (allowed.includes(id)) assert.equal(attempt().id, 1);
        else assert.throws(attempt, { status: 403 }, `${who} ${id}`);
      }
    }
    const foreignOffer = { params: { rideId: '1', offerId: '9' }, headers: {} };
    assert.throws(() => requireRide(store, 'P', store.users.require(carrier), foreignOffer), { status: 404 });
  });
});
