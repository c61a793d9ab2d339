import { apiClient } from '@/api/apiClient';
import type { OffersSummary } from '@/api/records/summaries';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from './queryOptions';

interface SearchArguments {
  search?: string;
}

export const USE_OFFERS_SUMMARY_QUERY_KEY = 'USE_OFFERS_SUMMARY';

export async function queryOffersSummary({
  search,
  t,
}: SearchArguments & WithTranslation): Promise<OffersSummary> {
  log('queryOffersSummary', 'Fetching offers summary...', { search });
  const summary = unwrap(await apiClient.endpoints.offers.getOffersSummary(search), t);
  log('queryOffersSummary', 'Fetched offers summary.');
  return summary;
}

export function useOffersSummary({ search, options }: SearchArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_OFFERS_SUMMARY_QUERY_KEY, search],
    queryFn: () => queryOffersSummary({ search, t }),
    ...options,
  });
}
