import type { AuthSecrets } from '@/api/secrets';
import { useApplicationStore } from '@/core/applicationStore';
import { notifyManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { USE_CURRENT_USER_QUERY_KEY } from '../currentUserKey';
import { queryClient } from '../queryClient';

function followCache(onChange: () => void): () => void {
  return queryClient.getQueryCache().subscribe(notifyManager.batchCalls(onChange));
}

function isCurrentUserFetched(): boolean {
  const state = queryClient.getQueryState([USE_CURRENT_USER_QUERY_KEY]);
  return state?.data != null && state.dataUpdateCount + state.errorUpdateCount > 0;
}

/** The secrets of the session once the server has been asked about its user; what the device remembers is not enough. */
export function useConfirmedSession(): AuthSecrets | null {
  const secrets = useApplicationStore((state) => state.secrets);
  const isConfirmed = useSyncExternalStore(followCache, isCurrentUserFetched);
  return isConfirmed ? secrets : null;
}
