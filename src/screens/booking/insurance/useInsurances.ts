import { apiClient } from '@/api/apiClient';
import type { InsurancePlan } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { QueryOptions } from '@/queries/queryOptions';
import { useQuery } from '@tanstack/react-query';

export const USE_INSURANCES_QUERY_KEY = 'USE_INSURANCES';

/** The insurance plans, in the order in which the select lists them. */
export async function queryInsurances({ t }: WithTranslation): Promise<InsurancePlan[]> {
  log('queryInsurances', 'Fetching insurances...');
  const data = unwrap(await apiClient.endpoints.insurances.getInsurances(), t);
  log('queryInsurances', 'Insurances fetched successfully.');
  return data.insurances;
}

export function useInsurances(options?: QueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_INSURANCES_QUERY_KEY],
    queryFn: () => queryInsurances({ t }),
    ...options,
  });
}
