import type { FiltersQueries, MainQueries, RouteQueries } from '@/queries/ridesSearch/criteria';

interface RidesSearchQueries {
  mainQueries: MainQueries;
  filtersQueries: FiltersQueries;
}

/** Where to search, and everything else. */
export function transformRouteQueriesToRidesSearchQueries({
  role: _role,
  locationType,
  fromLocation,
  toLocation,
  waypoints,
  onRouteRadius,
  aroundLocationRadius,
  ...filtersQueries
}: RouteQueries): RidesSearchQueries {
  return {
    mainQueries: {
      locationType,
      fromLocation,
      toLocation,
      waypoints,
      onRouteRadius,
      aroundLocationRadius,
    },
    filtersQueries,
  };
}
