import { apiClient } from '@/api/apiClient';
import type { RideState } from '@/api/enumerations/rides';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import type { WithPagedQueryOptions } from '../queryOptions';
import { getNextPage } from './pages';

interface RidesArguments {
  search?: string;
  state?: RideState | readonly RideState[];
}

export const USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY = 'USE_INFINITE_CURRENT_USER_RIDES';
export const USE_INFINITE_CURRENT_USER_RIDES_PER_PAGE = 20;

export async function queryPaginatedCurrentUserRides({
  search,
  state,
  page,
  t,
}: RidesArguments & { page: number } & WithTranslation) {
  log('queryPaginatedCurrentUserRides', 'Fetching paginated rides...', { search, state, page });
  const response = await apiClient.endpoints.rides.paginateCurrentUserRides({
    page,
    perPage: USE_INFINITE_CURRENT_USER_RIDES_PER_PAGE,
    search,
    state,
  });
  const data = unwrap(response, t);
  log('queryPaginatedCurrentUserRides', 'Received paginated rides. Page:', page);
  return data;
}

export const getCurrentUserRidesQuery = ({ search, state, t }: RidesArguments & WithTranslation) =>
  infiniteQueryOptions({
    queryKey: [USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY, { search, state }],
    queryFn: ({ pageParam }) => queryPaginatedCurrentUserRides({ search, state, page: pageParam, t }),
    initialPageParam: 1,
    getNextPageParam: ({ total_count }, pages) =>
      getNextPage(pages, total_count / USE_INFINITE_CURRENT_USER_RIDES_PER_PAGE),
  });

export function useInfiniteCurrentUserRides({
  options,
  ...rides
}: RidesArguments & WithPagedQueryOptions = {}) {
  const { t } = useTranslation();
  return useInfiniteQuery({ ...getCurrentUserRidesQuery({ ...rides, t }), ...options });
}
