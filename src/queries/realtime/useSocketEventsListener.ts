import { useEffect, useId, useState } from 'react';
import {
  maybeCleanConsumerAndSubscription,
  maybeCreateCustomerAndSubscription,
  registerListenerCallbacks,
  unregisterListenerCallbacks,
  type SocketEventCallbacks,
} from './registry';
import { useConfirmedSession } from './useConfirmedSession';

/**
 * Hears the server's events as long as the component lives and somebody is signed in. A listener keeps its first id;
 * without one it gets its own.
 */
export function useSocketEventsListener({
  id,
  callbacks,
}: {
  id?: string;
  callbacks: SocketEventCallbacks;
}): void {
  const ownId = useId();
  const [listenerId] = useState(id ?? ownId);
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
