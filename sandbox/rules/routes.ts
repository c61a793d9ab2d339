import { toFrenchDay } from '../clock';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type { RideRecord, RouteRecord, UserRecord, Waypoint } from '../store/records';
import type { Store } from '../store/store';
import { findRidesOnRoute, isProfessional } from './ride-search';

/** The fields of a saved route that its carrier can write. */
export type RouteContent = Omit<RouteRecord, 'id' | 'user_id' | 'state' | 'created_at' | 'waypoints'> & {
  waypoints: Omit<Waypoint, 'id'>[];
};

export function addRoute(store: Store, carrier: UserRecord, content: RouteContent): RouteRecord {
  checkRoute(carrier, content);
  return store.routes.add({
    ...content,
    waypoints: nameWaypoints(store, content),
    user_id: carrier.id,
    state: 'active',
    created_at: store.clock.now().toISOString(),
  });
}

export function editRoute(store: Store, route: RouteRecord, content: RouteContent): void {
  checkRoute(store.users.require(route.user_id), content);
  Object.assign(route, content, { waypoints: nameWaypoints(store, content) });
}

function checkRoute(carrier: UserRecord, { waypoints, ray, kind, date_outward_path }: RouteContent): void {
  if (isProfessional(carrier) && !carrier.identity_validated) {
    throw notPossible("Votre pièce d'identité doit d'abord être validée.");
  }
  if (waypoints.length === 0) throw invalidFields({ waypoints: INVALID });
  if (ray <= 0) throw invalidFields({ ray: INVALID });
  if (kind === 'ponctual' && !date_outward_path) throw invalidFields({ date_outward_path: INVALID });
}

function nameWaypoints(store: Store, { waypoints }: RouteContent): Waypoint[] {
  return waypoints
    .toSorted((a, b) => a.position - b.position)
    .map((waypoint) => ({ ...waypoint, id: store.newPartId() }));
}

export function setRouteState(route: RouteRecord, state: 'active' | 'on_hold' | 'deleted'): void {
  if (route.state === 'deleted' || (state === 'on_hold' && route.state === 'expired')) throw notPossible();
  route.state = state;
}

/** Expires the saved routes of single trips whose last day is over. */
export function endPastRoutes(store: Store): void {
  const today = toFrenchDay(store.clock.now());
  for (const route of store.routes.all()) {
    const lastDate = route.date_return_path ?? route.date_outward_path;
    if (route.state === 'active' && lastDate && toFrenchDay(new Date(lastDate)) < today) {
      route.state = 'expired';
    }
  }
}

/** The carriers with saved routes that match a ride, each with these routes. */
export function findMatchingCarriers(
  store: Store,
  ride: RideRecord,
): { carrier: UserRecord; routes: RouteRecord[] }[] {
  const routes = store.routes.filter(
    (route) => route.state === 'active' && findRidesOnRoute(store, route).includes(ride),
  );
  return [...new Set(routes.map(({ user_id }) => user_id))]
    .map((id) => ({
      carrier: store.users.require(id),
      routes: routes.filter(({ user_id }) => user_id === id),
    }))
    .filter(({ carrier }) => !carrier.banned_at && !carrier.removed_at);
}
