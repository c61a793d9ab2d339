import { apiClient } from '@/api/apiClient';
import type { RidesSummary } from '@/api/records/summaries';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from './queryOptions';

interface SearchArguments {
  search?: string;
}

export const USE_RIDES_SUMMARY_QUERY_KEY = 'USE_RIDES_SUMMARY';

export async function queryRidesSummary({
  search,
  t,
}: SearchArguments & WithTranslation): Promise<RidesSummary> {
  log('queryRidesSummary', 'Fetching rides summary...', { search });
  const summary = unwrap(await apiClient.endpoints.rides.getRidesSummary(search), t);
  log('queryRidesSummary', 'Received rides summary.');
  return summary;
}

export function useRidesSummary({ search, options }: SearchArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDES_SUMMARY_QUERY_KEY, search],
    queryFn: () => queryRidesSummary({ search, t }),
    ...options,
  });
}
