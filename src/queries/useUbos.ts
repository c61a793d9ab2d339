import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Ubo } from '@/api/records/company';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, WithQueryOptions } from './queryOptions';

interface CompanyArguments {
  companyId: number;
}

export const USE_UBOS_QUERY_KEY = 'USE_UBOS';

export async function queryUbos({ companyId, t }: CompanyArguments & WithTranslation): Promise<Ubo[]> {
  log('queryUbos', 'Fetching ubos...', companyId);
  const response = await apiClient.endpoints.profile.getUbos(companyId);
  if (!response.ok) {
    const error = getErrorFromResponse(response, t);
    log('queryUbos', 'An error occurred.', error);
    throw error;
  }
  log('queryUbos', 'Received ubos.');
  return response.data;
}

export function useUbos({ companyId, options }: Expected<CompanyArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_UBOS_QUERY_KEY, { companyId }],
    queryFn: companyId == null ? skipToken : () => queryUbos({ companyId, t }),
    ...options,
  });
}
