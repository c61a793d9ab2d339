import { addDays, countDays, toFrenchDay } from '../clock';
import { findPassages } from '../geo/corridor';
import { getDistance, type Point } from '../geo/distances';
import type { RidePlace, RideRecord, RouteRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

const URGENT_DAYS = 2;

/** A carrier's search criteria. Those that are null are ignored. */
interface RideCriteria {
  trip: Trip | null;
  /** Ranges in cubic metres; the ride has to be in one of them. */
  volumes: { min: number; max: number }[] | null;
  /** The least that the carrier wants to get, in cents. */
  min_price: number;
  /** The day of a single trip. */
  day: string | null;
  /** The weekdays of a regular trip; 0 is Monday. */
  weekdays: number[] | null;
}

export interface Trip {
  start: Point | null;
  end: Point | null;
  between: Point[];
  /** How far from the trip a ride may start and end, in kilometres. */
  ray: number;
}

export interface RideSearch extends RideCriteria {
  /** Whether to include rides that are reserved for professional carriers. */
  withReserved: boolean;
  bounds: { north: number; south: number; west: number; east: number } | null;
  isUrgent: boolean;
  isPrepaid: boolean;
  /** Saved routes; the ride has to match one of them too. */
  routes: RouteRecord[] | null;
}

/** Finds other people's published rides that match all criteria, newest first. */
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

/** Finds the rides that match a saved route. */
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
    // An empty list of weekdays matches every day.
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

/** The line through the places of a trip; null if the trip has only one place. */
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
