import type { UserRole } from '@/api/enumerations/users';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { isDeepEqual } from '@/forms/isDeepEqual';
import {
  getRidesSearchFiltersFormDefaultValues,
  type FiltersQueries,
} from '@/queries/ridesSearch/criteria/criteria';
import {
  MAIN_QUERIES_FORM_DEFAULT_VALUES,
  RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS,
  type MainQueries,
} from '@/queries/ridesSearch/criteria/locations';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';

export interface Queries {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
}

export interface QuickFilterSearch extends Queries {
  selectedQuickFilter: SelectedQuickFilter;
  /** The user's criteria from before a quick filter that replaces them. */
  queriesBeforeQuickFilter?: Queries;
}

const SEE_ALL: SelectedQuickFilter = { id: 'seeAll' };

/** Selects a quick filter. The user's own criteria come back when the new filter does not replace them. */
export function selectQuickFilter(
  search: QuickFilterSearch,
  selectedQuickFilter: SelectedQuickFilter,
  role?: UserRole,
): QuickFilterSearch {
  const { mainQueries, filtersQueries, queriesBeforeQuickFilter } = search;
  const before = queriesBeforeQuickFilter ?? { mainQueries, filtersQueries };
  const ownQueries = getOwnQueries(selectedQuickFilter, before, role);
  return {
    ...before,
    ...ownQueries,
    selectedQuickFilter,
    queriesBeforeQuickFilter: ownQueries && before,
  };
}

/** Returns the criteria of a quick filter that replaces the user's own, and undefined for other quick filters. */
function getOwnQueries(
  { id, userLocation }: SelectedQuickFilter,
  before: Queries,
  role?: UserRole,
): Queries | undefined {
  if (id === 'userRoutes') {
    return {
      mainQueries: MAIN_QUERIES_FORM_DEFAULT_VALUES,
      filtersQueries: getRidesSearchFiltersFormDefaultValues(role),
    };
  }
  if (id !== 'aroundUser' || !userLocation) return undefined;
  return {
    mainQueries: {
      ...MAIN_QUERIES_FORM_DEFAULT_VALUES,
      ...before.mainQueries,
      locationType: 'aroundLocation',
      aroundLocationRadius: RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS,
      fromLocation: getCurrentPlace(userLocation),
    },
  };
}

/** Returns a place for the device's position, without its address: no geocoding request is made for it. */
function getCurrentPlace({
  latitude,
  longitude,
}: NonNullable<SelectedQuickFilter['userLocation']>): GeocodedFeature {
  return {
    id: 'currentLocation',
    type: 'Feature',
    place_name: 'currentLocation',
    place_type: ['place'],
    text: 'currentLocation',
    relevance: 1,
    center: [longitude, latitude],
    properties: { mapbox_id: '', wikidata: '' },
    bbox: [0, 0, 0, 0],
    context: [],
    isCurrentLocation: true,
    geometry: { type: 'Point', coordinates: [longitude, latitude] },
  };
}

/**
 * Changes the criteria. If the changes contradict the selected quick filter, they stay and the filter is unselected.
 * The other criteria are then those from before the quick filter.
 */
export function changeQueries(
  search: QuickFilterSearch,
  changes: Queries,
  role?: UserRole,
): QuickFilterSearch {
  const { selectedQuickFilter, queriesBeforeQuickFilter: before } = search;
  const changed = { ...search, ...changes };

  switch (selectedQuickFilter.id) {
    case 'aroundUser': {
      // This quick filter replaces the place only: the filters remain the user's own.
      if ('filtersQueries' in changes && before) {
        changed.queriesBeforeQuickFilter = { ...before, filtersQueries: changes.filtersQueries };
      }
      if (!('mainQueries' in changes) || isAroundUser(changes.mainQueries)) return changed;
      return { ...changed, selectedQuickFilter: SEE_ALL, queriesBeforeQuickFilter: undefined };
    }
    case 'userRoutes': {
      const ownQueries = getOwnQueries(selectedQuickFilter, {}, role);
      const contradictions = Object.fromEntries(
        Object.entries(changes).filter(
          ([name, queries]) => !isDeepEqual(queries, ownQueries?.[name as keyof Queries]),
        ),
      );
      if (Object.keys(contradictions).length === 0) return changed;
      return {
        ...changed,
        ...before,
        ...contradictions,
        selectedQuickFilter: SEE_ALL,
        queriesBeforeQuickFilter: undefined,
      };
    }
    default:
      return changed;
  }
}

function isAroundUser(mainQueries: MainQueries | undefined): boolean {
  return (
    mainQueries?.locationType === 'aroundLocation' && mainQueries.fromLocation?.isCurrentLocation === true
  );
}
