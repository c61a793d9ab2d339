import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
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
  const response = await apiClient.endpoints.profile.getPaginatedDeliveryPoints({ page, perPage });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryPaginatedDeliveryPoints', 'Received paginated delivery points. Page:', page);
  return response.data;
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
    getNextPageParam: ({ total_count }, pages) => getNextPage(pages, Math.ceil(total_count / perPage)),
    ...options,
  });
}
