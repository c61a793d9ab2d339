import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';

interface Fetchers {
  /** Cached reads, first the one whose error should win. A disabled one neither loads nor fails. */
  queries?: readonly Pick<UseQueryResult, 'isEnabled' | 'isLoading' | 'error'>[];
  /** What loads or fails besides them. */
  loadings?: readonly unknown[];
  errors?: readonly (Error | null | undefined)[];
}

/** One loading flag and one error for all that a screen waits for. */
export function mergeStatesFromFetchers({ queries = [], loadings = [], errors = [] }: Fetchers) {
  const enabledQueries = queries.filter(({ isEnabled }) => isEnabled);
  return {
    isLoading: enabledQueries.some(({ isLoading }) => isLoading) || loadings.includes(true),
    error: [...enabledQueries.map(({ error }) => error), ...errors].find((error) => error?.message) ?? null,
  };
}

export function useMergedStatesFromFetchers(fetchers: Fetchers) {
  const { isLoading, error } = mergeStatesFromFetchers(fetchers);
  // Screens hand the record on, also to effects: it is a new one only when a value is.
  return useMemo(() => ({ isLoading, error }), [isLoading, error]);
}
