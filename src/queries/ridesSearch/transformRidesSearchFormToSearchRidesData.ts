import type { UserRole } from '@/api/enumerations/users';
import type { SearchRidesData } from '@/api/records/rideSearch';
import { getFiltersData, type FiltersQueries } from './criteria/criteria';
import { getSearchRadius, getWaypointsData, type MainQueries } from './criteria/locations';
import { applySelectedQuickFilter, type SelectedQuickFilter } from './criteria/quickFilters';

/** Longitude and latitude. */
export type Position = [number, number];

/** The north-east and the south-west corner of the map. */
export type SearchBounds = [Position, Position];

export interface RidesSearchForm {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
  selectedQuickFilter?: SelectedQuickFilter;
  role?: UserRole;
  bounds?: SearchBounds | null;
  /** Searches the rides that match these saved routes. */
  routesIds?: number[];
}

/** Returns the body of a ride search. The order matters: later members replace earlier ones. */
export function transformRidesSearchFormToSearchRidesData({
  mainQueries,
  filtersQueries,
  selectedQuickFilter,
  role,
  page,
  perPage,
  bounds,
  routesIds = [],
}: RidesSearchForm & { page: number; perPage: number }): SearchRidesData {
  return {
    mode: 'outward',
    user_score: 1,
    ray: routesIds.length > 0 && !mainQueries ? undefined : getSearchRadius(mainQueries),
    accept_humans: null,
    user_is_pro: role === 'company_owner',
    ...getWaypointsData(mainQueries),
    ...getFiltersData(filtersQueries),
    page,
    per_page: perPage,
    ...(bounds && getBoundsData(bounds)),
    ...(selectedQuickFilter && applySelectedQuickFilter(selectedQuickFilter)),
    ...(routesIds.length > 0 && { routes_ids: routesIds }),
  };
}

function getBoundsData([northEast, southWest]: SearchBounds): Pick<SearchRidesData, 'bounds'> {
  return {
    bounds: {
      top_left_lat: northEast[1],
      top_left_lng: southWest[0],
      bottom_right_lat: southWest[1],
      bottom_right_lng: northEast[0],
    },
  };
}
