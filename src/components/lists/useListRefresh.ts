import { useState } from 'react';

interface ListQuery {
  isFetching: boolean;
  refetch: () => unknown;
}

/** Whether a list shows that it is being refreshed: from the pull until the fetching ends. */
export function useListRefresh({ isFetching, refetch }: ListQuery) {
  const [refreshing, setRefreshing] = useState(false);
  const [wasFetching, setWasFetching] = useState(isFetching);

  if (isFetching !== wasFetching) {
    setWasFetching(isFetching);
    if (!isFetching) setRefreshing(false);
  }

  const onRefresh = () => {
    setRefreshing(true);
    refetch();
  };

  return { refreshing, onRefresh };
}
