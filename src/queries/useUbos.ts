import { apiClient } from '@/api/apiClient';
import type { Ubo } from '@/api/records/company';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_UBOS_QUERY_KEY = 'USE_UBOS';

export async function queryUbos({ companyId, t }: { companyId: number } & WithTranslation): Promise<Ubo[]> {
  log('queryUbos', 'Fetching ubos...', companyId);
  const response = await apiClient.endpoints.profile.getUbos(companyId);
  const ubos = unwrap(response, t, (error) => {
    log('queryUbos', 'An error occurred.', error);
    return error;
  });
  log('queryUbos', 'Received ubos.');
  return ubos;
}

export const useUbos = createRead(USE_UBOS_QUERY_KEY, queryUbos);
