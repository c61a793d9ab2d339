import { apiClient } from '@/api/apiClient';
import type { CreditCard } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { QueryOptions } from './queryOptions';

export const USE_CREDIT_CARDS_QUERY_KEY = 'USE_CREDIT_CARDS';

export async function queryCreditCards({ t }: WithTranslation): Promise<CreditCard[]> {
  log('queryCreditCards', 'Fetching credit cards...');
  const cards = unwrap(await apiClient.endpoints.checkout.getCreditCards(), t);
  log('queryCreditCards', 'Credit cards fetched successfully.');
  return cards;
}

export function useCreditCards(options?: QueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_CREDIT_CARDS_QUERY_KEY],
    queryFn: () => queryCreditCards({ t }),
    ...options,
  });
}
