import type { TransactionTypeFilter } from '../enumerations/payments';
import type { PayInStatus } from '../records/payments';
import type { Transaction } from '../records/transaction';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { RequestOptions } from '../transport/types';

interface TransactionsQuery {
  page: number;
  per_page: number;
  search?: string;
  amount?: number | string;
  types?: readonly TransactionTypeFilter[];
  period_start?: string;
  period_end?: string;
}

export const createTransactionsEndpoints = defineEndpoints(({ get, post }) => ({
  paginateTransactions: ({ search, ...query }: TransactionsQuery, options?: RequestOptions) =>
    get<{ transactions: Transaction[]; total_count: number }>('/transactions', {
      payload: { ...query, search: search || undefined },
      options,
    }),

  payOut: (options?: RequestOptions) => post('/transactions/payout', { options }),

  getPaymentStatus: (
    { transactionIds }: { transactionIds: readonly (number | string)[] },
    options?: RequestOptions,
  ) =>
    get<PayInStatus[]>('/transactions/pay_ins_filtered', {
      payload: { pay_in_ids: transactionIds },
      options,
    }),

  createWalletIban: ({ userId }: { userId: number }, options?: RequestOptions) =>
    post(path`/users/${userId}/create_wallet_iban`, { options }),
}));
