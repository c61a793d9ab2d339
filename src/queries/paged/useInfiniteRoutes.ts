import { apiClient } from '@/api/apiClient';
import type { RouteState } from '@/api/enumerations/routes';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import { createPagedRead, type PageArguments } from './createPagedRead';

export const USE_INFINITE_ROUTES_QUERY_KEY = 'USE_INFINITE_ROUTES';
export const USE_INFINITE_ROUTES_PER_PAGE = 10;

export async function queryPaginatedRoutes({ state, page, t }: { state?: RouteState } & PageArguments) {
  log('queryPaginatedRoutes', 'Fetching paginated routes... Current page:', page);
  const response = await apiClient.endpoints.routes.paginateRoutes({
    page,
    perPage: USE_INFINITE_ROUTES_PER_PAGE,
    state,
  });
  const data = unwrap(response, t);
  log('queryPaginatedRoutes', 'Received paginated routes data. Page:', page);
  return data;
}

export const useInfiniteRoutes = createPagedRead(
  USE_INFINITE_ROUTES_QUERY_KEY,
  queryPaginatedRoutes,
  ({ total_count }) => total_count / USE_INFINITE_ROUTES_PER_PAGE,
);
