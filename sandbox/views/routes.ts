import { countMatchingRides } from '../rules/ride-search';
import type { RouteRecord } from '../store/records';
import type { Viewer } from './viewer';

/** A saved route; what its carrier wants to earn at least is for the carrier alone. */
export function viewRoute(
  { store, user }: Viewer,
  { user_id, min_price, created_at, ...route }: RouteRecord,
) {
  return {
    ...route,
    around: route.waypoints.length === 1,
    matching_rides_count: countMatchingRides(store, { ...route, user_id, min_price, created_at }),
    ...(user_id === user.id && { min_price }),
  };
}
