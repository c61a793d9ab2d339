import { apiClient } from '@/api/apiClient';
import type { Ubo } from '@/api/records/company';
import { unwrap } from '@/api/unwrap';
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
  const ubos = unwrap(response, t, (error) => {
    log('queryUbos', 'An error occurred.', error);
    return error;
  });
  log('queryUbos', 'Received ubos.');
  return ubos;
}

export function useUbos({ companyId, options }: Expected<CompanyArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_UBOS_QUERY_KEY, { companyId }],
    queryFn: companyId == null ? skipToken : () => queryUbos({ companyId, t }),
    ...options,
  });
}
