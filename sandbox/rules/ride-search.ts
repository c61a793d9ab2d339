import { addDays, countDays, toFrenchDay } from '../clock';
import { findPassages } from '../geo/corridor';
import { getDistance, type Point } from '../geo/distances';
import type { RidePlace, RideRecord, RouteRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

const URGENT_DAYS = 2;

/** What a carrier looks for; what is null does not matter. */
export interface RideCriteria {
  trip: Trip | null;
  /** Cubic metres, one range or another. */
  volumes: { min: number; max: number }[] | null;
  /** Of the carrier's share. */
  min_price: number;
  /** The carrier travels on this day, */
  day: string | null;
  /** or regularly on these ones, from 0 for Monday. */
  weekdays: number[] | null;
}

export interface Trip {
  start: Point | null;
  end: Point | null;
  between: Point[];
  /** Kilometres. */
  ray: number;
}

export interface RideSearch extends RideCriteria {
  /** Rides reserved for professional carriers too. */
  withReserved: boolean;
  bounds: { north: number; south: number; west: number; east: number } | null;
  isUrgent: boolean;
  isPrepaid: boolean;
  /** The ride also matches one of these. */
  routes: RouteRecord[] | null;
}

/** The open rides of others that match everything that is asked, newest first. */
export function searchRides(store: Store, carrier: UserRecord, search: RideSearch): RideRecord[] {
  const { withReserved, bounds, isUrgent, isPrepaid, routes } = search;
  const today = toFrenchDay(store.clock.now());
  const lastUrgentDay = addDays(today, URGENT_DAYS);
  const alternatives = routes?.map(getRouteCriteria);
  return store.rides
    .filter(
      (ride) =>
        ride.state === 'published' &&
        ride.owner_id !== carrier.id &&
        ride.to_pickup_day >= today &&
        (withReserved || !ride.volume_only_for_pro) &&
        (!isPrepaid || ride.is_automatic) &&
        (!isUrgent || ride.to_pickup_day <= lastUrgentDay) &&
        (!bounds || isWithin(ride.from, bounds)) &&
        fits(ride, search) &&
        (!alternatives || alternatives.some((criteria) => fits(ride, criteria))),
    )
    .sort((a, b) => (a.created_at < b.created_at ? 1 : -1));
}

/** The rides that a carrier could take along on a saved route. */
export function findRidesOnRoute(store: Store, route: RouteRecord): RideRecord[] {
  const carrier = store.users.require(route.user_id);
  return searchRides(store, carrier, {
    ...getRouteCriteria(route),
    withReserved: isProfessional(carrier),
    bounds: null,
    isUrgent: false,
    isPrepaid: false,
    routes: null,
  });
}

export function isProfessional({ role }: UserRecord): boolean {
  return role === 'company_owner';
}

function getRouteCriteria(route: RouteRecord): RideCriteria {
  const [start = null, ...rest] = route.waypoints;
  return {
    trip: { start, end: rest.at(-1) ?? start, between: rest.slice(0, -1), ray: route.ray },
    volumes: route.volume === null ? null : [{ min: 0, max: route.volume }],
    min_price: route.min_price,
    day: route.date_outward_path && toFrenchDay(new Date(route.date_outward_path)),
    weekdays: route.outward_path_weekdays,
  };
}

function fits(ride: RideRecord, { trip, volumes, min_price, day, weekdays }: RideCriteria): boolean {
  const { from_pickup_day, to_pickup_day, volume } = ride;
  return (
    ride.rider_price >= min_price &&
    (!volumes || volumes.some(({ min, max }) => min <= volume && volume <= max)) &&
    (!day || (from_pickup_day <= day && day <= to_pickup_day)) &&
    // Without any day the carrier has not said when.
    (!weekdays?.length || includesWeekday(ride, weekdays)) &&
    (!trip || isOnTrip(ride, trip))
  );
}

function includesWeekday({ from_pickup_day, to_pickup_day }: RideRecord, weekdays: number[]): boolean {
  const first = (new Date(from_pickup_day).getUTCDay() + 6) % 7;
  const daysAfterFirst = countDays(from_pickup_day, to_pickup_day);
  return weekdays.some((weekday) => (weekday - first + 7) % 7 <= daysAfterFirst);
}

function isWithin({ lat, lng }: RidePlace, bounds: NonNullable<RideSearch['bounds']>): boolean {
  if (lat === null || lng === null) return false;
  return lat <= bounds.north && lat >= bounds.south && lng >= bounds.west && lng <= bounds.east;
}

function isOnTrip({ from, to }: RideRecord, trip: Trip): boolean {
  const { start, end, ray } = trip;
  const line = getLine(trip);
  if (line) {
    const pickUps = hasPosition(from) ? findPassages(line, from, ray) : [];
    const deliveries = hasPosition(to) ? findPassages(line, to, ray) : [];
    return Math.min(...pickUps) < Math.max(...deliveries);
  }
  if (start) return hasPosition(from) && getDistance(start, from) <= ray;
  return !end || (hasPosition(to) && getDistance(end, to) <= ray);
}

/** The way from one place to another; null when only one of them counts. */
export function getLine({ start, end, between }: Trip): Point[] | null {
  if (!start || !end) return null;
  const line = [start, ...between, end].filter((point, index, all) => {
    const previous = all[index - 1];
    return point.lat !== previous?.lat || point.lng !== previous.lng;
  });
  return line.length > 1 ? line : null;
}

function hasPosition(place: RidePlace): place is RidePlace & Point {
  return place.lat !== null && place.lng !== null;
}
