import { apiClient } from '@/api/apiClient';
import type { TransactionTypeFilter } from '@/api/enumerations/payments';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteQuery } from '@tanstack/react-query';
import type { WithPagedQueryOptions } from '../queryOptions';
import type { TransactionPeriodFilter } from './filters';
import { getDatesFromPeriod } from './getDatesFromPeriod';
import { getNextPage } from './pages';

interface TransactionsFilters {
  search?: string;
  amount?: number | string;
  types?: readonly TransactionTypeFilter[];
  period?: TransactionPeriodFilter;
}

export const USE_INFINITE_TRANSACTIONS_QUERY_KEY = 'USE_INFINITE_TRANSACTIONS';

export async function queryPaginatedTransactions({
  search,
  amount,
  types,
  period,
  page,
  perPage,
  t,
}: TransactionsFilters & { page: number; perPage: number } & WithTranslation) {
  log('queryPaginatedTransactions', 'Fetching paginated transactions...', {
    search,
    amount,
    types,
    period,
    page,
  });
  const { start, end } = getDatesFromPeriod(period);
  const response = await apiClient.endpoints.transactions.paginateTransactions({
    page,
    per_page: perPage,
    search,
    amount,
    types,
    period_start: start,
    period_end: end,
  });
  const data = unwrap(response, t);
  log('queryPaginatedTransactions', 'Received paginated transactions. Page:', page);
  return data;
}

export function useInfiniteTransactions({
  perPage = 10,
  options,
  ...filters
}: TransactionsFilters & { perPage?: number } & WithPagedQueryOptions = {}) {
  const { t } = useTranslation();
  return useInfiniteQuery({
    queryKey: [USE_INFINITE_TRANSACTIONS_QUERY_KEY, filters],
    queryFn: ({ pageParam }) => queryPaginatedTransactions({ ...filters, page: pageParam, perPage, t }),
    initialPageParam: 1,
    getNextPageParam: ({ total_count }, pages) => getNextPage(pages, total_count / perPage),
    ...options,
  });
}
