import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { queryClient } from './queryClient';

/** Calls back after every successful fetch of a cached read, also when nothing has changed; edits of the cache do not count. */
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
