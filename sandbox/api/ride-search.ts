import { toFrenchDay } from '../clock';
import { outlineCorridor } from '../geo/corridor';
import { encodePolyline } from '../geo/polyline';
import {
  type Fields,
  isList,
  toBoolean,
  toFields,
  toInteger,
  toMoment,
  toNumber,
  toText,
} from '../http/fields';
import { toPoint } from '../http/points';
import { getLine, isProfessional, type RideSearch, searchRides, type Trip } from '../rules/ride-search';
import { endPastRoutes, findMatchingCarriers } from '../rules/routes';
import { viewRide } from '../views/rides';
import { viewRoute } from '../views/routes';
import { viewUserSummary } from '../views/users';
import { operation, type PersonCall } from './operation';
import { countPages, takePage } from './paging';

export const rideSearchOperations = [
  operation(
    'POST /rides/search',
    'U',
    (call) => {
      const { store, user, viewer, body } = call;
      const trip = readTrip(body);
      const rides = searchRides(store, user, readSearch(call, trip));
      const page = new URLSearchParams({ page: toText(body.page), per_page: toText(body.per_page) });
      const line = getLine(trip);
      return {
        rides: takePage(rides, page).map((ride) => viewRide(viewer, ride)),
        meta: { total_pages: countPages(rides, page), total_count: rides.length },
        outward: line && {
          route_geometry: encodePolyline(line),
          buffer_geometry: encodePolyline(outlineCorridor(line, trip.ray)),
        },
      };
    },
    { evenBanned: true },
  ),

  operation('GET /rides/:rideId/matching_routes', 'O', ({ store, viewer, ride }) => {
    endPastRoutes(store);
    const carriers = findMatchingCarriers(store, ride);
    return {
      users: carriers.map(({ carrier, routes }) => ({
        rider: viewUserSummary(viewer, carrier),
        routes: routes.map((route) => viewRoute(viewer, route)),
      })),
      total_count: carriers.length,
    };
  }),
];

function readTrip(body: Fields): Trip {
  return {
    start: toPoint(body.start_waypoint),
    end: toPoint(body.end_waypoint),
    between: (isList(body.waypoints) ? body.waypoints : []).map(toPoint).filter((point) => point !== null),
    ray: toNumber(body.ray) ?? 0,
  };
}

function readSearch({ store, user, body }: PersonCall, trip: Trip): RideSearch {
  const isRegular = body.kind === 1;
  const date = isRegular ? null : toMoment(body.date_outward_path);
  const weekdays = isRegular && isList(body.outward_path_weekdays) ? body.outward_path_weekdays : null;
  const { volume, routes_ids: routeIds } = body;
  return {
    trip,
    volumes: isList(volume) ? volume.map(readRange) : null,
    min_price: toNumber(body.min_price) ?? 0,
    day: date && toFrenchDay(new Date(date)),
    weekdays: weekdays && weekdays.map(toInteger).filter((day) => day !== null),
    withReserved: toBoolean(body.user_is_pro) && isProfessional(user),
    bounds: readBounds(toFields(body.bounds)),
    isUrgent: toBoolean(body.is_urgent),
    isPrepaid: toBoolean(body.instant_booking),
    routes: isList(routeIds)
      ? store.routes.filter(({ id, user_id }) => user_id === user.id && routeIds.includes(id))
      : null,
  };
}

function readRange(value: unknown): { min: number; max: number } {
  const { min, max } = toFields(value);
  return { min: toNumber(min) ?? 0, max: toNumber(max) ?? Infinity };
}

function readBounds(bounds: Fields): RideSearch['bounds'] {
  const north = toNumber(bounds.top_left_lat);
  const west = toNumber(bounds.top_left_lng);
  const south = toNumber(bounds.bottom_right_lat);
  const east = toNumber(bounds.bottom_right_lng);
  return north === null || west === null || south === null || east === null
    ? null
    : { north, west, south, east };
}
