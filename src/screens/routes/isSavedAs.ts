import type { Route } from '@/api/records/route';
import { isDeepEqual } from '@/forms/isDeepEqual';
import {
  formatSearchData,
  type RouteQueries,
  transformRouteToRouteQueries,
} from '@/queries/ridesSearch/criteria/criteria';

/** Whether the saved route has these criteria. */
export function isSavedAs(route: Route, queries: RouteQueries): boolean {
  const savedQueries = transformRouteToRouteQueries({ route, role: queries.role });
  return isDeepEqual(formatSearchData(savedQueries), formatSearchData(queries));
}
