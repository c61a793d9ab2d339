import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { useToast } from '../toast/useToast';

interface ListQuery {
  isFetching: boolean;
  refetch: () => Promise<{ error: Error | null }>;
}

/** Asks for a list again. What is on screen stays if that fails, so the user has to be told. */
export function useRefresh({ refetch }: Pick<ListQuery, 'refetch'>): () => Promise<void> {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return async () => {
    const { error } = await refetch();
    if (error) showToast({ type: 'error', title: getErrorMessage(error, t) });
  };
}

/** Whether a list shows that it is being refreshed: from the pull until the fetching ends. */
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
