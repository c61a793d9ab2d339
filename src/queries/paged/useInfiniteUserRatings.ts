import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import { createPagedRead, type PageArguments } from './createPagedRead';

export const USE_INFINITE_USER_RATINGS_QUERY_KEY = 'USE_INFINITE_USER_RATINGS';
const USE_INFINITE_USER_RATINGS_PER_PAGE = 10;

export async function queryPaginatedUserRatings({ userId, page, t }: { userId: number } & PageArguments) {
  log('queryPaginatedUserRatings', 'Fetching...', { userId, page });
  const response = await apiClient.endpoints.profile.getPaginatedUserRatings({
    userId,
    page,
    perPage: USE_INFINITE_USER_RATINGS_PER_PAGE,
  });
  const data = unwrap(response, t);
  log('queryPaginatedUserRatings', 'Received page:', page);
  return data;
}

/** The reviews that a user has received. */
export const useInfiniteUserRatings = createPagedRead(
  USE_INFINITE_USER_RATINGS_QUERY_KEY,
  queryPaginatedUserRatings,
  ({ total_count }) => total_count / USE_INFINITE_USER_RATINGS_PER_PAGE,
);
