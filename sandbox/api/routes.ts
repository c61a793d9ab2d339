import { requireOwn } from '../access/who';
import { encodePolyline } from '../geo/polyline';
import { findShortestPath } from '../geo/shortest-path';
import { OK } from '../http/exchange';
import {
  type Fields,
  isList,
  toFields,
  toInteger,
  toMoment,
  toNumber,
  toText,
  toTextOrNull,
} from '../http/fields';
import { toPoint } from '../http/points';
import { INVALID, invalidFields } from '../refusals';
import { addRoute, editRoute, endPastRoutes, type RouteContent, setRouteState } from '../rules/routes';
import type { RouteRecord } from '../store/records';
import { viewRoute } from '../views/routes';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';

export const routeOperations = [
  operation('GET /routes', 'U', (call) => {
    const state = call.query.get('state');
    return answerRoutes(call, call.user.id, (route) => !state || route.state === state);
  }),

  operation('GET /users/:userId/routes', 'U', (call) => {
    const { id } = call.store.users.require(Number(call.params.userId));
    return answerRoutes(call, id, ({ state }) => state === 'active');
  }),

  operation('GET /routes/summary', 'U', ({ store, user }) => {
    endPastRoutes(store);
    const counts = { active: 0, on_hold: 0, expired: 0, deleted: 0 };
    for (const { state } of store.routes.filter(({ user_id }) => user_id === user.id)) counts[state] += 1;
    return counts;
  }),

  operation('GET /routes/:routeId', 'U', (call) => {
    endPastRoutes(call.store);
    return viewRoute(call.viewer, requireRoute(call));
  }),

  operation('POST /routes', 'U', ({ store, user, viewer, body }) =>
    viewRoute(viewer, addRoute(store, user, readRoute(toFields(body.route)))),
  ),

  operation('PUT /routes/:routeId', 'U', (call) => {
    const route = requireRoute(call);
    editRoute(call.store, route, readRoute(toFields(call.body.route)));
    return viewRoute(call.viewer, route);
  }),

  operation('POST /routes/:routeId/hold', 'U', (call) => changeState(call, 'on_hold')),
  operation('POST /routes/:routeId/activate', 'U', (call) => changeState(call, 'active')),
  operation('POST /routes/:routeId/delete', 'U', (call) => changeState(call, 'deleted')),

  operation(
    'POST /matching/routes/shortest_path',
    'U',
    ({ body }) => {
      const [start, end, ...others] = (isList(body.waypoints) ? body.waypoints : [])
        .map(toPoint)
        .filter((point) => point !== null);
      if (!start || !end) throw invalidFields({ waypoints: INVALID });
      return { geometry: encodePolyline(findShortestPath([start, end, ...others])) };
    },
    { evenBanned: true },
  ),
];

function answerRoutes(
  { store, viewer, query }: PersonCall,
  carrierId: number,
  accepts: (route: RouteRecord) => boolean,
) {
  endPastRoutes(store);
  const routes = store.routes
    .filter((route) => route.user_id === carrierId && accepts(route))
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
  return {
    routes: takePage(routes, query).map((route) => viewRoute(viewer, route)),
    total_count: routes.length,
  };
}

function requireRoute({ store, user, params }: PersonCall): RouteRecord {
  return requireOwn(user, store.routes.require(Number(params.routeId)));
}

function changeState(call: PersonCall, state: Parameters<typeof setRouteState>[1]) {
  setRouteState(requireRoute(call), state);
  return OK;
}

function readRoute(route: Fields): RouteContent {
  const isRecurring = route.kind === 'recurring';
  return {
    kind: isRecurring ? 'recurring' : 'ponctual',
    waypoints: (isList(route.waypoints) ? route.waypoints : []).map((waypoint, index) => {
      const point = toPoint(waypoint);
      if (!point) throw invalidFields({ waypoints: INVALID });
      const { title, position } = toFields(waypoint);
      return { title: toText(title), ...point, position: toInteger(position) ?? index };
    }),
    ray: toNumber(route.ray) ?? 0,
    vehicule_type: toTextOrNull(route.vehicule_type),
    volume: toNumber(route.volume),
    min_price: toInteger(route.min_price) ?? 0,
    date_outward_path: isRecurring ? null : toMoment(route.date_outward_path),
    date_return_path: isRecurring ? null : toMoment(route.date_return_path),
    outward_path_weekdays: isRecurring ? toWeekdays(route.outward_path_weekdays) : [],
    return_path_weekdays: isRecurring ? toWeekdays(route.return_path_weekdays) : [],
  };
}

function toWeekdays(value: unknown): number[] {
  const days = isList(value) ? value.map(toInteger) : [];
  return days.filter((day) => day !== null).filter((day) => day >= 0 && day <= 6);
}
