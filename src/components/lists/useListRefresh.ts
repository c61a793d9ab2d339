import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { useToast } from '../toast/useToast';

interface ListQuery {
  isFetching: boolean;
  refetch: () => Promise<{ error: Error | null }>;
}

/** Returns a function that refetches a list. If that fails, the items stay on screen and a toast shows the error. */
export function useRefresh({ refetch }: Pick<ListQuery, 'refetch'>): () => Promise<void> {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return async () => {
    const { error } = await refetch();
    if (error) showToast({ type: 'error', title: getErrorMessage(error, t) });
  };
}

/** Pull to refresh: `refreshing` is true from the pull until the refetch has ended. */
export function useListRefresh({ isFetching, refetch }: ListQuery) {
  const refresh = useRefresh({ refetch });
  const [refreshing, setRefreshing] = useState(false);
  const [wasFetching, setWasFetching] = useState(isFetching);

  if (isFetching !== wasFetching) {
    setWasFetching(isFetching);
    if (!isFetching) setRefreshing(false);
  }

  const onRefresh = () => {
    setRefreshing(true);
    void refresh();
  };

  return { refreshing, onRefresh };
}
