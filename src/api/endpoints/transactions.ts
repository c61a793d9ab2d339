import type { TransactionTypeFilter } from '../enumerations/payments';
import type { PayInStatus } from '../records/payments';
import type { Transaction } from '../records/transaction';
import { path } from '../transport/path';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

interface TransactionsQuery {
  page: number;
  per_page: number;
  search?: string;
  amount?: number | string;
  types?: readonly TransactionTypeFilter[];
  period_start?: string;
  period_end?: string;
}

export const createTransactionsEndpoints = (context: ClientContext) => ({
  paginateTransactions: ({ search, ...query }: TransactionsQuery, options?: RequestOptions) =>
    request<{ transactions: Transaction[]; total_count: number }>({
      ...context,
      method: 'GET',
      url: '/transactions',
      payload: { ...query, search: search || undefined },
      options,
    }),

  payOut: (options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: '/transactions/payout', options }),

  getPaymentStatus: (
    { transactionIds }: { transactionIds: readonly (number | string)[] },
    options?: RequestOptions,
  ) =>
    request<PayInStatus[]>({
      ...context,
      method: 'GET',
      url: '/transactions/pay_ins_filtered',
      payload: { pay_in_ids: transactionIds },
      options,
    }),

  createWalletIban: ({ userId }: { userId: number }, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: path`/users/${userId}/create_wallet_iban`, options }),
});
