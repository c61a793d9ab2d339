import { createRequiredContext } from '@/core/createRequiredContext';
import type { TransactionTypeFilter } from '@/api/enumerations/payments';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { TransactionPeriodFilter } from '@/queries/paged/filters';

/** The filters of the list of transactions, with their setters. */
interface TransactionsScreenState {
  searchFilter: string;
  setSearchFilter: (search: string) => void;
  typeFilters: TransactionTypeFilter[];
  setTypeFilters: (types: TransactionTypeFilter[]) => void;
  periodFilter: TransactionPeriodFilter;
  setPeriodFilter: (period: TransactionPeriodFilter) => void;
}

export const [TransactionsScreenContext, useTransactionsScreen] =
  createRequiredContext<TransactionsScreenState>('TransactionsScreenContext');
handOnToSheets(TransactionsScreenContext);
