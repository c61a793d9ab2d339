import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { queryClient } from './queryClient';

/**
 * Calls back after every successful fetch of a query, even if the data are the same, but not after an edit of the
 * cache.
 */
export function useFetchedData<Data>(queryKey: QueryKey, onFetched: (data: Data) => void): void {
  const queryHash = hashKey(queryKey);
  const handleFetched = useEffectEvent(onFetched);

  useEffect(
    () =>
      queryClient.getQueryCache().subscribe((event) => {
        if (event.type !== 'updated' || event.query.queryHash !== queryHash) return;
        if (event.action.type === 'success' && !event.action.manual) handleFetched(event.action.data as Data);
      }),
    [queryHash],
  );
}
