import { AnalyticsEventType } from '@/core/analytics';
import { flattenInfiniteData } from '@/queries/paged/pages';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import {
  refetchSearchRides,
  type SearchQueryOptions,
  useInfiniteSearchRides,
} from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUserRoles } from '@/session/userRelation';
import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logAnalyticsRidesSearch } from '../logAnalyticsRidesSearch';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

interface RidesSearchDataArguments {
  /** The area that the user has moved the map to. The list has none. */
  bounds?: SearchBounds | null;
  queryOptions?: SearchQueryOptions;
}

/**
 * The rides that the search around the caller has found so far. Searches with equal arguments are one query in the
 * cache, which costs one request:
 *
 * - The list and the map share a query until the user moves the map. The list loads all its pages; the map shows the
 *   first one (`keepFirstPage`).
 * - `askForFirstTab` prefetches the query with which the search tab opens.
 * - The criteria modals count rides without a quick filter, which is another query. Its data is the placeholder of this
 *   one until the first page arrives.
 */
export function useRidesSearchData({ bounds, queryOptions }: RidesSearchDataArguments = {}) {
  const { role } = useCurrentUserRoles();
  const { routeId, mainQueries, filtersQueries, selectedQuickFilter } = useRidesSearchStore(
    pick('routeId', 'mainQueries', 'filtersQueries', 'selectedQuickFilter'),
  );

  const search = {
    selectedQuickFilter,
    role,
    // Send only the id of a saved route, whose criteria the server knows.
    ...(routeId && { routesIds: [routeId] }),
    ...(!routeId && selectedQuickFilter.id !== 'userRoutes' && { mainQueries, filtersQueries }),
  };
  const query = useInfiniteSearchRides({
    ...search,
    ...(bounds && { bounds }),
    options: {
      enabled: !routeId || Boolean(mainQueries || filtersQueries),
      gcTime: 0,
      // Do not refetch on mount: the cached rides were prefetched or are those of the other view, and so are fresh
      // enough.
      refetchOnMount: false,
      ...queryOptions,
    },
  });
  const { data, isLoading, error } = query;
  const rides = flattenInfiniteData(data, 'rides');
  const firstPage = data?.pages[0];

  const searchHash = hashKey([mainQueries, filtersQueries, selectedQuickFilter]);
  const loggedSearchHash = useRef<string>(undefined);
  const logSearch = useEffectEvent(() => {
    // Report a search once, not again for each area of the map.
    if (!mainQueries || searchHash === loggedSearchHash.current) return;
    loggedSearchHash.current = searchHash;
    void logAnalyticsRidesSearch(AnalyticsEventType.SearchNew, rides, { ...mainQueries, ...filtersQueries });
  });
  const hasLoaded = query.isSuccess && !query.isPlaceholderData;
  useEffect(() => {
    if (hasLoaded) logSearch();
  }, [searchHash, hasLoaded]);

  /** Also refetches the other view, list or map, where it has a query of its own. */
  const refetchBothViews: typeof query.refetch = (options) => {
    const result = query.refetch(options);
    void refetchSearchRides(search);
    return result;
  };

  return {
    // Return the criteria with the rides that match them: the sheet renders later than the store changes.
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
    query,
    refetchBothViews,
  };
}

export type RidesSearchData = ReturnType<typeof useRidesSearchData>;
