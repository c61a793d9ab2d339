import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';
import type { UseQueryResult } from '@tanstack/react-query';

interface Fetchers {
  /** Cached reads; the error of the first one that failed wins. A disabled read neither loads nor fails. */
  queries?: readonly Pick<UseQueryResult, 'isEnabled' | 'isLoading' | 'error' | 'refetch'>[];
  /** Further loading states besides the queries. Only `true` counts as loading. */
  loadings?: readonly unknown[];
  errors?: readonly (Error | null | undefined)[];
}

/** One loading flag, one error and one `refetch` for all that a screen waits for. */
export function mergeStatesFromFetchers({ queries = [], loadings = [], errors = [] }: Fetchers) {
  const enabledQueries = queries.filter(({ isEnabled }) => isEnabled);
  return {
    isLoading: enabledQueries.some(({ isLoading }) => isLoading) || loadings.includes(true),
    error: [...enabledQueries.map(({ error }) => error), ...errors].find((error) => error?.message) ?? null,
    refetch: () => Promise.all(enabledQueries.filter(({ error }) => error).map((query) => query.refetch())),
  };
}

export function useMergedStatesFromFetchers(fetchers: Fetchers) {
  return mergeStatesFromFetchers(fetchers);
}

/**
 * Whether every read has succeeded or failed once. For screens that show their other content while a failed read is
 * retried. Stays true when the query key changes.
 */
export function useHasFirstTryEnded(
  ...queries: Pick<UseQueryResult, 'isLoading' | 'failureCount'>[]
): boolean {
  const haveEnded = queries.every(({ isLoading, failureCount }) => !isLoading || failureCount > 0);
  return useDidMatchAtSomePoint({ x: haveEnded, match: true });
}
