import { AnalyticsEventType } from '@/core/analytics';
import { flattenInfiniteData } from '@/queries/paged/pages';
import type { PagedQueryOptions } from '@/queries/queryOptions';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { useInfiniteSearchRides } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useEffect, useEffectEvent } from 'react';
import { logAnalyticsRidesSearch } from '../logAnalyticsRidesSearch';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

interface RidesSearchDataArguments {
  /** What the map shows; the list searches everywhere. */
  bounds?: SearchBounds | null;
  queryOptions?: PagedQueryOptions;
}

/** The rides that the search around the caller has found so far. */
export function useRidesSearchData({ bounds, queryOptions }: RidesSearchDataArguments = {}) {
  const { role } = useCurrentUserRoles();
  const { routeId, mainQueries, filtersQueries, selectedQuickFilter } = useRidesSearchStore(
    pick('routeId', 'mainQueries', 'filtersQueries', 'selectedQuickFilter'),
  );

  const query = useInfiniteSearchRides({
    selectedQuickFilter,
    role,
    // Until it has been moved, the map shows what the list has found.
    ...(bounds && { bounds }),
    // The server knows the criteria of saved routes.
    ...(routeId && { routesIds: [routeId] }),
    ...(!routeId && selectedQuickFilter.id !== 'userRoutes' && { mainQueries, filtersQueries }),
    options: {
      enabled: !routeId || Boolean(mainQueries || filtersQueries),
      gcTime: 0,
      ...queryOptions,
    },
  });
  const { data, isLoading, error } = query;
  const rides = flattenInfiniteData(data, 'rides');
  const firstPage = data?.pages[0];

  const hasLoaded = !isLoading && firstPage !== undefined;
  const logSearch = useEffectEvent(() => {
    if (!mainQueries) return;
    void logAnalyticsRidesSearch(AnalyticsEventType.SearchNew, rides, { ...mainQueries, ...filtersQueries });
  });
  useEffect(() => {
    if (hasLoaded) logSearch();
  }, [mainQueries, hasLoaded]);

  return {
    // What the rides were searched by: parts of the screen that draw later than the store changes go by these.
    mainQueries,
    filtersQueries,
    selectedQuickFilter,
    rides,
    totalPages: firstPage?.meta?.total_pages,
    totalCount: firstPage && (firstPage.meta?.total_count ?? rides.length),
    bufferGeometry: firstPage?.outward?.buffer_geometry ?? undefined,
    routeGeometry: firstPage?.outward?.route_geometry ?? undefined,
    isLoading,
    error,
    /** For whoever shows its pages, or asks again. */
    query,
  };
}

export type RidesSearchData = ReturnType<typeof useRidesSearchData>;
