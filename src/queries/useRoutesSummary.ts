import { apiClient } from '@/api/apiClient';
import type { RoutesSummary } from '@/api/records/summaries';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { QueryOptions } from './queryOptions';

export const USE_ROUTES_SUMMARY_QUERY_KEY = 'USE_ROUTES_SUMMARY';

export async function queryRoutesSummary({ t }: WithTranslation): Promise<RoutesSummary> {
  log('queryRoutesSummary', 'Fetching routes summary...');
  const summary = unwrap(await apiClient.endpoints.routes.getRoutesSummary(), t);
  log('queryRoutesSummary', 'Routes summary fetched successfully.');
  return summary;
}

export function useRoutesSummary(options?: QueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_ROUTES_SUMMARY_QUERY_KEY],
    queryFn: () => queryRoutesSummary({ t }),
    ...options,
  });
}
