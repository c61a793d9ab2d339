import { elasticsearchClient } from '@/api/elasticsearchClient';
import { log } from '@/core/log';
import { getNextPage } from './pages';
import type { WithPagedQueryOptions } from '../queryOptions';
import { useInfiniteQuery } from '@tanstack/react-query';

interface UserArguments {
  userId: number;
}

export const USE_INFINITE_USER_RIDES_QUERY_KEY = 'USE_INFINITE_USER_RIDES';
export const USE_INFINITE_USER_RIDES_PER_PAGE = 10;

export async function queryPaginatedUserRides({ userId, page }: UserArguments & { page: number }) {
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
export function useInfiniteUserRides({ userId, options }: UserArguments & WithPagedQueryOptions) {
  return useInfiniteQuery({
    queryKey: [USE_INFINITE_USER_RIDES_QUERY_KEY, { userId }],
    queryFn: ({ pageParam }) => queryPaginatedUserRides({ userId, page: pageParam }),
    initialPageParam: 1,
    getNextPageParam: ({ total }, pages) =>
      getNextPage(pages, Math.ceil(total / USE_INFINITE_USER_RIDES_PER_PAGE)),
    ...options,
  });
}
