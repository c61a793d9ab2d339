import { apiClient } from '@/api/apiClient';
import type { RouteState } from '@/api/enumerations/routes';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteQuery } from '@tanstack/react-query';
import type { WithPagedQueryOptions } from '../queryOptions';
import { getNextPage } from './pages';

interface RoutesArguments {
  state?: RouteState;
}

export const USE_INFINITE_ROUTES_QUERY_KEY = 'USE_INFINITE_ROUTES';
export const USE_INFINITE_ROUTES_PER_PAGE = 10;

export async function queryPaginatedRoutes({
  state,
  page,
  t,
}: RoutesArguments & { page: number } & WithTranslation) {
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

export function useInfiniteRoutes({ state, options }: RoutesArguments & WithPagedQueryOptions = {}) {
  const { t } = useTranslation();
  return useInfiniteQuery({
    queryKey: [USE_INFINITE_ROUTES_QUERY_KEY, { state }],
    queryFn: ({ pageParam }) => queryPaginatedRoutes({ state, page: pageParam, t }),
    initialPageParam: 1,
    getNextPageParam: ({ total_count }, pages) =>
      getNextPage(pages, Math.ceil(total_count / USE_INFINITE_ROUTES_PER_PAGE)),
    ...options,
  });
}
