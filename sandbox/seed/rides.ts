import { addDays, toFrenchDay } from '../clock';
import type { Point } from '../geo/distances';
import { estimatePrices, getVolume } from '../rules/estimates';
import { priceForCarrier, priceForOwner } from '../rules/prices';
import { addRide } from '../rules/publishing';
import type { RideObjectRecord, RidePlace, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { findObject } from '../tables/objects';
import { findTown, type Town } from '../tables/towns';
import { createDeliveryInformation } from './delivery-information';
import { createPlace } from './places';
import { createHistory } from './ride-history';
import { createObject, createPhotos } from './ride-objects';
import { createSlots } from './slots';

const DAY = 24 * 3600 * 1000;

/** An object to seed. Values that are not given are those of the usual object with the title `like`. */
interface Thing extends Partial<Omit<RideObjectRecord, 'id' | 'photos'>> {
  like: string;
  photos?: number;
}

/** A ride to seed. Fields that are not given get usual values. */
export interface SeededRide extends Partial<Omit<RideRecord, 'from' | 'to' | 'objects' | 'photos'>> {
  id: number;
  owner_id: number;
  title: string;
  /** The names of two towns. */
  route: [from: string, to: string];
  things?: Thing[];
  /** The number of photos of a move as a whole. */
  photos?: number;
  /** The carrier's share in euros. Without it, the ride has the usual price. */
  share?: number;
  /** Days since the ride was published. */
  age: number;
  /** First and last day of the pickup window, counted from today. */
  window?: [number, number];
  from?: Partial<RidePlace>;
  to?: Partial<RidePlace>;
}

export function seedRide(store: Store, ride: SeededRide): RideRecord {
  const { route, things = [], photos, share, age, window = [1, 10], from, to, ...details } = ride;
  const { id, owner_id } = ride;
  const isMove = details.environment === 'relocation';
  const objects = things.map((thing) => createThing(store, thing));
  const volume = details.volume ?? getVolume(objects);
  const [fromTown, toTown] = [findTown(route[0]), findTown(route[1])];
  const places = {
    from: { ...createPlace(fromTown, id), ...from },
    to: { ...createPlace(toTown, id + 1), ...to },
  };
  const [start, end] = [locate(places.from, fromTown), locate(places.to, toTown)];
  const usualPrices = estimatePrices({ volume, isMove, from: start, to: end });
  const now = store.clock.now().getTime();
  const today = toFrenchDay(store.clock.now());
  const added = addRide(store, {
    environment: 'objects',
    owner_status: 'sender',
    is_passenger: false,
    ...places,
    from_pickup_day: addDays(today, window[0]),
    to_pickup_day: addDays(today, window[1]),
    ...(share
      ? priceForCarrier(share * 100)
      : priceForOwner(usualPrices[details.price_formula ?? 'standard'])),
    price_formula: null,
    volume,
    has_inventory: isMove && objects.length > 0,
    has_heavy_objects: false,
    objects,
    photos: isMove ? createPhotos(store, 'Carton de livres', photos ?? 2) : [],
    rider_extra_information: null,
    api_application: store.users.require(owner_id).api_application,
    // Rides of the same age are a second apart, so that lists have a fixed order.
    created_at: new Date(now - age * DAY - (id - 1000) * 1000).toISOString(),
    ...details,
  });
  if (added.is_automatic) {
    Object.assign(added, {
      ...createSlots(today, { byHours: added.api_application !== null }),
      seller_tracking: `VS${id}`,
      buyer_tracking: `VB${id}`,
      ...details,
    });
  }
  if (added.is_automatic || ['waiting_for_payment', 'in_progress', 'completed'].includes(added.state)) {
    added.delivery_information = createDeliveryInformation(store, added);
  }
  added.history = createHistory(added, now);
  return added;
}

function createThing(store: Store, { like, photos, qty, ...special }: Thing): RideObjectRecord {
  return { ...createObject(store, findObject(like), { qty, photos }), ...special };
}

/** The coordinates of a place or, if it has none, of its town. */
function locate({ lat, lng }: RidePlace, town: Town): Point {
  return lat === null || lng === null ? town : { lat, lng };
}
