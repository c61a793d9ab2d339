import type { TransactionTypeFilter } from '@/api/enumerations/payments';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { TransactionPeriodFilter } from '@/queries/paged/filters';
import { createContext, use } from 'react';

/** What the list of transactions is narrowed to. */
export interface TransactionsScreenState {
  searchFilter: string;
  setSearchFilter: (search: string) => void;
  typeFilters: TransactionTypeFilter[];
  setTypeFilters: (types: TransactionTypeFilter[]) => void;
  periodFilter: TransactionPeriodFilter;
  setPeriodFilter: (period: TransactionPeriodFilter) => void;
}

export const TransactionsScreenContext = handOnToSheets(createContext<TransactionsScreenState | null>(null));

export function useTransactionsScreen(): TransactionsScreenState {
  const state = use(TransactionsScreenContext);
  if (!state) throw new Error('There is no TransactionsScreenContext around this');
  return state;
}
