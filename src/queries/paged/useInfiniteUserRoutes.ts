import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import { createPagedRead, type PageArguments } from './createPagedRead';

export const USE_INFINITE_USER_ROUTES_QUERY_KEY = 'USE_INFINITE_USER_ROUTES';
const USE_INFINITE_USER_ROUTES_PER_PAGE = 10;

export async function queryPaginatedUserRoutes({ userId, page, t }: { userId: number } & PageArguments) {
  log('queryPaginatedUserRoutes', 'Fetching...', { userId, page });
  const response = await apiClient.endpoints.routes.paginateUserRoutes({
    userId,
    page,
    perPage: USE_INFINITE_USER_ROUTES_PER_PAGE,
  });
  const data = unwrap(response, t);
  log('queryPaginatedUserRoutes', 'Received page:', page);
  return data;
}

/** The saved routes of a carrier. */
export const useInfiniteUserRoutes = createPagedRead(
  USE_INFINITE_USER_ROUTES_QUERY_KEY,
  queryPaginatedUserRoutes,
  ({ total_count }) => total_count / USE_INFINITE_USER_ROUTES_PER_PAGE,
);
