import type { UseQueryResult } from '@tanstack/react-query';

interface Fetchers {
  /** Cached reads, first the one whose error should win. A disabled one neither loads nor fails. */
  queries?: readonly Pick<UseQueryResult, 'isEnabled' | 'isLoading' | 'error' | 'refetch'>[];
  /** What loads or fails besides them. */
  loadings?: readonly unknown[];
  errors?: readonly (Error | null | undefined)[];
}

/** One loading flag, one error and one way to ask again for all that a screen waits for. */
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
