import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteQuery } from '@tanstack/react-query';
import type { WithPagedQueryOptions } from '../queryOptions';
import { getNextPage } from './pages';

export const USE_INFINITE_DELIVERY_POINTS_QUERY_KEY = 'USE_INFINITE_DELIVERY_POINTS';
export const USE_INFINITE_DELIVERY_POINTS_PER_PAGE = 10;

export async function queryPaginatedDeliveryPoints({
  page,
  perPage,
  t,
}: { page: number; perPage: number } & WithTranslation) {
  log('queryPaginatedDeliveryPoints', 'Fetching paginated delivery points... Page:', page);
  const data = unwrap(await apiClient.endpoints.profile.getPaginatedDeliveryPoints({ page, perPage }), t);
  log('queryPaginatedDeliveryPoints', 'Received paginated delivery points. Page:', page);
  return data;
}

export function useInfiniteDeliveryPoints({
  perPage = USE_INFINITE_DELIVERY_POINTS_PER_PAGE,
  options,
}: { perPage?: number } & WithPagedQueryOptions = {}) {
  const { t } = useTranslation();
  return useInfiniteQuery({
    queryKey: [USE_INFINITE_DELIVERY_POINTS_QUERY_KEY],
    queryFn: ({ pageParam }) => queryPaginatedDeliveryPoints({ page: pageParam, perPage, t }),
    initialPageParam: 1,
    getNextPageParam: ({ total_count }, pages) => getNextPage(pages, total_count / perPage),
    ...options,
  });
}
