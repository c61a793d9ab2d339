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

/** Calls the callbacks for the server's realtime events while the component is mounted and a user is signed in. */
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

  // Register the callbacks in an effect of their own, so that new ones do not close the connection.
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

/**
 * Returns the session's secrets once the server has confirmed its user. A user restored from the device does not count.
 */
function useConfirmedSession(): AuthSecrets | null {
  const secrets = useApplicationStore((state) => state.secrets);
  const isConfirmed = useSyncExternalStore(followCache, isCurrentUserFetched);
  return isConfirmed ? secrets : null;
}
