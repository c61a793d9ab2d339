import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { getNextPage } from './pages';
import type { WithPagedQueryOptions } from '../queryOptions';
import { useInfiniteQuery } from '@tanstack/react-query';

interface UserArguments {
  userId: number;
}

export const USE_INFINITE_USER_RATINGS_QUERY_KEY = 'USE_INFINITE_USER_RATINGS';
export const USE_INFINITE_USER_RATINGS_PER_PAGE = 10;

export async function queryPaginatedUserRatings({
  userId,
  page,
  t,
}: UserArguments & { page: number } & WithTranslation) {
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
export function useInfiniteUserRatings({ userId, options }: UserArguments & WithPagedQueryOptions) {
  const { t } = useTranslation();
  return useInfiniteQuery({
    queryKey: [USE_INFINITE_USER_RATINGS_QUERY_KEY, { userId }],
    queryFn: ({ pageParam }) => queryPaginatedUserRatings({ userId, page: pageParam, t }),
    initialPageParam: 1,
    getNextPageParam: ({ total_count }, pages) =>
      getNextPage(pages, Math.ceil(total_count / USE_INFINITE_USER_RATINGS_PER_PAGE)),
    ...options,
  });
}
