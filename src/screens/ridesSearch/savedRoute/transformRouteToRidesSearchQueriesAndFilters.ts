import { transformRouteQueriesToRidesSearchQueries } from './transformRouteQueriesToRidesSearchQueries';
import { transformRouteToRouteQueries } from './transformRouteToRouteQueries';

/** What to search for on a saved route. */
export function transformRouteToRidesSearchQueriesAndFilters(
  savedRoute: Parameters<typeof transformRouteToRouteQueries>[0],
) {
  return transformRouteQueriesToRidesSearchQueries(transformRouteToRouteQueries(savedRoute));
}
