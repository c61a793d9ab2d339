import { addDays, toFrenchDay } from '../clock';
import { getDistance, movePoint } from '../geo/distances';
import { createRandom } from '../random';
import { estimatePrices, getVolume } from '../rules/estimates';
import { priceForCarrier } from '../rules/prices';
import { addRide } from '../rules/publishing';
import type { RidePlace } from '../store/records';
import type { Store } from '../store/store';
import { OBJECTS } from '../tables/objects';
import { type Town, TOWNS } from '../tables/towns';
import { createPlace } from './places';
import { createObject } from './ride-objects';

const FIRST_ID = 2001;
/** The number of published rides on which tests rely. It includes the rides that are seeded one by one. */
const OPEN_RIDES = 320;
const GASTON = { id: 101, rides: 45 };
const OTHER_OWNERS = { firstId: 102, count: 29 };
const MIN_DISTANCE = 80;
const MAX_DISTANCE_FROM_CENTRE = 8;
const DAY = 24 * 3600 * 1000;

/** Towns without generated rides, so that tests know what a search around them finds. */
const LEFT_OUT = ['Ajaccio', 'Berlin'];
const REACHED_TOWNS = TOWNS.filter(({ name }) => !LEFT_OUT.includes(name));

/** Seeds enough rides to fill the map, the same ones at each start. */
export function seedGeneratedRides(store: Store): void {
  const random = createRandom(20_260_305);
  const today = toFrenchDay(store.clock.now());
  const others = store.rides.filter((ride) => ride.state === 'published' && !ride.volume_only_for_pro);
  for (let index = 0; index < OPEN_RIDES - others.length; index += 1) {
    const object = OBJECTS[index % OBJECTS.length] ?? random.from(OBJECTS);
    const fromTown = random.from(REACHED_TOWNS);
    const toTown = random.from(REACHED_TOWNS.filter((town) => getDistance(town, fromTown) >= MIN_DISTANCE));
    const objects = [createObject(store, object, { photos: random.between(1, 3) })];
    const volume = getVolume(objects);
    const usualPrice = estimatePrices({ volume, isMove: false, from: fromTown, to: toTown }).standard;
    const euros = Math.round((usualPrice * random.between(80, 120)) / 10_000);
    const firstDay = addDays(today, random.between(1, 7));
    const age = random.between(2 * DAY, 20 * DAY);
    const needsHelp = random.between(1, 8) === 1;
    const isGastons = index < GASTON.rides;
    addRide(store, {
      id: FIRST_ID + index,
      owner_id: isGastons ? GASTON.id : OTHER_OWNERS.firstId + (index % OTHER_OWNERS.count),
      title: object.title,
      environment: 'objects',
      owner_status: random.between(1, 4) === 1 ? 'recipient' : 'sender',
      is_passenger: false,
      from: {
        ...placeAround(fromTown, random),
        ...(needsHelp && { need_help: true, need_help_floor: random.between(0, 5) }),
      },
      to: placeAround(toTown, random),
      from_pickup_day: firstDay,
      to_pickup_day: addDays(firstDay, random.between(3, 20) - 1),
      ...priceForCarrier(euros * 100),
      price_formula: null,
      volume,
      has_inventory: false,
      has_heavy_objects: false,
      objects,
      photos: [],
      rider_extra_information: null,
      // Give Gaston's rides no offers that are only counted: testers sign in as Gaston and would look for them.
      unlisted_offers_count: random.between(0, 4) * Number(!isGastons),
      created_at: new Date(store.clock.now().getTime() - age).toISOString(),
    });
  }
}

function placeAround(town: Town, random: Random): RidePlace {
  const distance = random.between(0, MAX_DISTANCE_FROM_CENTRE * 1000) / 1000;
  const angle = (random.between(0, 359) / 180) * Math.PI;
  return {
    ...createPlace(town, random.between(0, 9999)),
    ...movePoint(town, distance * Math.cos(angle), distance * Math.sin(angle)),
  };
}

type Random = ReturnType<typeof createRandom>;
