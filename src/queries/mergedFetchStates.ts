import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';
import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';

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
 * Whether the first try of every read has ended, well or badly. Stays true for the life of the component: a read that
 * failed counts as loading again at each refetch, which must not put a spinner in place of what has rendered.
 */
export function useHasFirstTryEnded(
  ...queries: Pick<UseQueryResult, 'isLoading' | 'failureCount'>[]
): boolean {
  const haveEnded = queries.every(({ isLoading, failureCount }) => !isLoading || failureCount > 0);
  return useDidMatchAtSomePoint({ x: haveEnded, match: true });
}

/**
 * The error of a read, kept during a refetch as long as there is no data. A refetch clears `error` itself, and a spinner
 * would replace the message at each return to the app. The query key has to stay the same.
 */
export function useLastError({ data, error }: Pick<UseQueryResult, 'data' | 'error'>): Error | null {
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return data === undefined ? lastError : error;
}
