import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { OffersSummary } from '@/api/records/summaries';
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
  const response = await apiClient.endpoints.offers.getOffersSummary(search);
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryOffersSummary', 'Fetched offers summary.');
  return response.data;
}

export function useOffersSummary({ search, options }: SearchArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_OFFERS_SUMMARY_QUERY_KEY, search],
    queryFn: () => queryOffersSummary({ search, t }),
    ...options,
  });
}
