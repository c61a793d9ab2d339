import { useEffect } from 'react';
import type { WithPagedQueryOptions } from '../queryOptions';
import { flattenInfiniteData } from './pages';
import { useInfiniteRoutes } from './useInfiniteRoutes';

/** Loads the active alerts, one page after the other until the last. */
export function useActiveRoutes({ options }: WithPagedQueryOptions = {}) {
  const query = useInfiniteRoutes({ state: 'active', options });
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = query;
  useEffect(() => {
    if (hasNextPage && !isFetching && !isFetchNextPageError) void fetchNextPage();
  }, [hasNextPage, isFetching, isFetchNextPageError, fetchNextPage]);
  return {
    query,
    routesIds: flattenInfiniteData(data, 'routes').map(({ id }) => id),
    isComplete: data !== undefined && !hasNextPage,
  };
}
