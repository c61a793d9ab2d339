import assert from 'node:assert/strict';
import { test } from 'node:test';
import { addDays, Clock, toFrenchDay } from '../clock';
import { seedPeople } from '../seed/people';
import { createPlace } from '../seed/places';
import type { RideRecord } from '../store/records';
import { createStore } from '../store/store';
import { findTown } from '../tables/towns';
import { priceForCarrier } from './prices';
import { addRide } from './publishing';
import { type RideSearch, searchRides, type Trip } from './ride-search';

const store = createStore(new Clock());
seedPeople(store);
const today = toFrenchDay(store.clock.now());
const weekdayIn = (days: number) => (new Date(addDays(today, days)).getUTCDay() + 6) % 7;

function publish(title: string, from: string, to: string, changes: Partial<RideRecord> = {}): void {
  addRide(store, {
    title,
    owner_id: 1,
    environment: 'objects',
    owner_status: 'sender',
    is_passenger: false,
    from: createPlace(findTown(from), 1),
    to: createPlace(findTown(to), 1),
    from_pickup_day: addDays(today, 3),
    to_pickup_day: addDays(today, 5),
    ...priceForCarrier(4000),
    price_formula: null,
    volume: 0.3,
    has_inventory: false,
    has_heavy_objects: false,
    objects: [],
    photos: [],
    rider_extra_information: null,
    ...changes,
  });
}

publish('south', 'Paris', 'Lyon');
publish('north', 'Lyon', 'Paris');
publish('coast', 'Lyon', 'Marseille');
publish('west', 'Paris', 'Nantes', { volume: 0.05, to_pickup_day: addDays(today, 20) });
const nowhere = { ...createPlace(findTown('Paris'), 1), lat: null, lng: null };
publish('unknown', 'Paris', 'Lyon', { from: nowhere, to: nowhere, ...priceForCarrier(1000) });
publish('urgent', 'Lille', 'Reims', { from_pickup_day: today, to_pickup_day: addDays(today, 2) });
publish('reserved', 'Lille', 'Reims', { volume: 30 });
publish('prepaid', 'Lille', 'Reims', { is_automatic: true });
publish('over', 'Paris', 'Lyon', { from_pickup_day: addDays(today, -3), to_pickup_day: addDays(today, -1) });
publish('standby', 'Paris', 'Lyon', { state: 'standby' });
publish('own', 'Paris', 'Lyon', { owner_id: 2 });

const trip = (
  start: string | null,
  end: string | null,
  between: string[] = [],
  ray = 20,
): Partial<RideSearch> => ({
  trip: {
    start: start && findTown(start),
    end: end && findTown(end),
    between: between.map(findTown),
    ray,
  } as Trip,
});

const OPEN = ['south', 'north', 'coast', 'west', 'unknown', 'urgent', 'prepaid'];

test('a search finds the rides that match all its criteria', () => {
  const cases: [what: string, search: Partial<RideSearch>, expected: string[]][] = [
    ['no criteria', {}, OPEN],
    ['a trip without places', trip(null, null), OPEN],
    ['around a place', trip('Paris', 'Paris'), ['south', 'west']],
    ['around a place, within a large distance', trip('Dijon', 'Dijon', [], 180), ['north', 'coast']],
    ['along a trip, not in the opposite direction', trip('Paris', 'Lyon'), ['south']],
    ['along a trip with a stop', trip('Paris', 'Marseille', ['Lyon']), ['south', 'coast']],
    ['there and back', trip('Paris', 'Paris', ['Lyon']), ['south', 'north']],
    ['from a place to anywhere', trip('Lyon', null), ['north', 'coast']],
    ['from anywhere to a place', trip(null, 'Lyon'), ['south']],
    ['a part of the map', { bounds: { north: 46, south: 45, west: 4, east: 5 } }, ['north', 'coast']],
    [
      'volumes',
      {
        volumes: [
          { min: 0, max: 0.01 },
          { min: 0.01, max: 0.05 },
        ],
      },
      ['west'],
    ],
    ['a minimum price', { min_price: 1001 }, OPEN.filter((title) => title !== 'unknown')],
    ['a day', { day: addDays(today, 6) }, ['west']],
    ['a day of the week', { weekdays: [weekdayIn(2)] }, ['west', 'urgent']],
    ['an empty list of weekdays', { weekdays: [] }, OPEN],
    ['urgent', { isUrgent: true }, ['urgent']],
    ['prepaid', { isPrepaid: true }, ['prepaid']],
    ['including rides for professionals', { withReserved: true, isUrgent: false }, [...OPEN, 'reserved']],
    ['an empty list of saved routes', { routes: [] }, []],
  ];
  for (const [what, search, expected] of cases) {
    const found = searchRides(store, store.users.require(2), {
      trip: null,
      volumes: null,
      min_price: 0,
      day: null,
      weekdays: null,
      withReserved: false,
      bounds: null,
      isUrgent: false,
      isPrepaid: false,
      routes: null,
      ...search,
    });
    assert.deepEqual(found.map(({ title }) => title).sort(), [...expected].sort(), what);
  }
});
