import { useEffect } from 'react';
import { flattenInfiniteData } from './pages';
import { useInfiniteRoutes } from './useInfiniteRoutes';

/** All active alerts, page after page. */
export function useActiveRoutes() {
  const query = useInfiniteRoutes({ state: 'active' });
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
