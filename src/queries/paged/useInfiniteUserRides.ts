import { elasticsearchClient } from '@/api/elasticsearchClient';
import { log } from '@/core/log';
import { createPagedRead, type PageArguments } from './createPagedRead';

export const USE_INFINITE_USER_RIDES_QUERY_KEY = 'USE_INFINITE_USER_RIDES';
const USE_INFINITE_USER_RIDES_PER_PAGE = 10;

export async function queryPaginatedUserRides({ userId, page }: { userId: number } & PageArguments) {
  log('queryPaginatedUserRides', 'Fetching...', { userId, page });
  const ridesPage = await elasticsearchClient.endpoints.rides.paginateUserRides({
    userId,
    page,
    perPage: USE_INFINITE_USER_RIDES_PER_PAGE,
  });
  log('queryPaginatedUserRides', 'Received page:', page);
  return ridesPage;
}

/** The rides of a user that have no carrier yet. */
export const useInfiniteUserRides = createPagedRead(
  USE_INFINITE_USER_RIDES_QUERY_KEY,
  queryPaginatedUserRides,
  ({ total }) => total / USE_INFINITE_USER_RIDES_PER_PAGE,
);
