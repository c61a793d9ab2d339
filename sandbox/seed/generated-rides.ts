import { addDays, toFrenchDay } from '../clock';
import { getDistance, movePoint } from '../geo/distances';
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
/** Together with the rides that have a story of their own; tests know the number. */
const OPEN_RIDES = 320;
const GASTON = { id: 101, rides: 45 };
const OTHER_OWNERS = { firstId: 102, count: 29 };
const MIN_DISTANCE = 80;
const MAX_DISTANCE_FROM_CENTRE = 8;
const DAY = 24 * 3600 * 1000;

/** Nothing starts or ends there, so that searches around them have known results. */
const LEFT_OUT = ['Ajaccio', 'Berlin'];
const REACHED_TOWNS = TOWNS.filter(({ name }) => !LEFT_OUT.includes(name));

/** The rides that fill the map up, the same ones at every start. */
export function seedGeneratedRides(store: Store): void {
  const draw = createDraws();
  const today = toFrenchDay(store.clock.now());
  const others = store.rides.filter((ride) => ride.state === 'published' && !ride.volume_only_for_pro);
  for (let index = 0; index < OPEN_RIDES - others.length; index += 1) {
    const object = OBJECTS[index % OBJECTS.length] ?? draw.from(OBJECTS);
    const fromTown = draw.from(REACHED_TOWNS);
    const toTown = draw.from(REACHED_TOWNS.filter((town) => getDistance(town, fromTown) >= MIN_DISTANCE));
    const objects = [createObject(store, object, { photos: draw.between(1, 3) })];
    const volume = getVolume(objects);
    const usualPrice = estimatePrices({ volume, isMove: false, from: fromTown, to: toTown }).standard;
    const euros = Math.round((usualPrice * draw.between(80, 120)) / 10_000);
    const firstDay = addDays(today, draw.between(1, 7));
    const age = draw.between(2 * DAY, 20 * DAY);
    const needsHelp = draw.between(1, 8) === 1;
    const isGastons = index < GASTON.rides;
    addRide(store, {
      id: FIRST_ID + index,
      owner_id: isGastons ? GASTON.id : OTHER_OWNERS.firstId + (index % OTHER_OWNERS.count),
      title: object.title,
      environment: 'objects',
      owner_status: draw.between(1, 4) === 1 ? 'recipient' : 'sender',
      is_passenger: false,
      from: {
        ...placeAround(fromTown, draw),
        ...(needsHelp && { need_help: true, need_help_floor: draw.between(0, 5) }),
      },
      to: placeAround(toTown, draw),
      from_pickup_day: firstDay,
      to_pickup_day: addDays(firstDay, draw.between(3, 20) - 1),
      ...priceForCarrier(euros * 100),
      price_formula: null,
      volume,
      has_inventory: false,
      has_heavy_objects: false,
      objects,
      photos: [],
      rider_extra_information: null,
      // Whoever signs in as him wants to read what he has been offered.
      unlisted_offers_count: draw.between(0, 4) * Number(!isGastons),
      created_at: new Date(store.clock.now().getTime() - age).toISOString(),
    });
  }
}

function placeAround(town: Town, draw: Draws): RidePlace {
  const distance = draw.between(0, MAX_DISTANCE_FROM_CENTRE * 1000) / 1000;
  const angle = (draw.between(0, 359) / 180) * Math.PI;
  return {
    ...createPlace(town, draw.between(0, 9999)),
    ...movePoint(town, distance * Math.cos(angle), distance * Math.sin(angle)),
  };
}

type Draws = ReturnType<typeof createDraws>;

/** Numbers that look drawn but come out alike each time. */
function createDraws() {
  let state = 20_260_305;
  const next = () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
  return {
    between: (first: number, last: number) => first + Math.floor(next() * (last - first + 1)),
    from<Item>(items: readonly Item[]): Item {
      const item = items[Math.floor(next() * items.length)];
      if (item === undefined) throw new Error('Nothing to draw from');
      return item;
    },
  };
}
