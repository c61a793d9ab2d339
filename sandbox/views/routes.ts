import { findRidesOnRoute } from '../rules/ride-search';
import type { RouteRecord } from '../store/records';
import type { Viewer } from './viewer';

/** A saved route. Only the carrier who saved it gets the minimum price. */
export function viewRoute({ store, user }: Viewer, route: RouteRecord) {
  const { user_id, min_price, created_at, ...shown } = route;
  return {
    ...shown,
    around: route.waypoints.length === 1,
    matching_rides_count: findRidesOnRoute(store, route).length,
    ...(user_id === user.id && { min_price }),
  };
}
