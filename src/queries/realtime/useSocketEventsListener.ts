import type { AuthSecrets } from '@/api/secrets';
import { useApplicationStore } from '@/core/applicationStore';
import { notifyManager } from '@tanstack/react-query';
import { useEffect, useId, useSyncExternalStore } from 'react';
import { USE_CURRENT_USER_QUERY_KEY } from '../invalidate';
import { queryClient } from '../queryClient';
import {
  maybeCleanConsumerAndSubscription,
  maybeCreateCustomerAndSubscription,
  registerListenerCallbacks,
  unregisterListenerCallbacks,
  type SocketEventCallbacks,
} from './registry';

/** Hears the server's events as long as the component lives and somebody is signed in. */
export function useSocketEventsListener({ callbacks }: { callbacks: SocketEventCallbacks }): void {
  const listenerId = useId();
  const session = useConfirmedSession();

  useEffect(() => {
    if (!session) return;
    maybeCreateCustomerAndSubscription();
    return () => {
      unregisterListenerCallbacks(listenerId);
      maybeCleanConsumerAndSubscription();
    };
  }, [session, listenerId]);

  // Apart from the connection, so that new callbacks do not close it.
  useEffect(() => {
    if (session) registerListenerCallbacks({ listenerId, callbacks });
  }, [session, listenerId, callbacks]);
}

function followCache(onChange: () => void): () => void {
  return queryClient.getQueryCache().subscribe(notifyManager.batchCalls(onChange));
}

function isCurrentUserFetched(): boolean {
  const state = queryClient.getQueryState([USE_CURRENT_USER_QUERY_KEY]);
  return state?.data != null && state.dataUpdateCount + state.errorUpdateCount > 0;
}

/** The secrets of the session once the server has been asked about its user; what the device remembers is not enough. */
function useConfirmedSession(): AuthSecrets | null {
  const secrets = useApplicationStore((state) => state.secrets);
  const isConfirmed = useSyncExternalStore(followCache, isCurrentUserFetched);
  return isConfirmed ? secrets : null;
}
