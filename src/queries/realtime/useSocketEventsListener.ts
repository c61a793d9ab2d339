import { useEffect, useId } from 'react';
import {
  maybeCleanConsumerAndSubscription,
  maybeCreateCustomerAndSubscription,
  registerListenerCallbacks,
  unregisterListenerCallbacks,
  type SocketEventCallbacks,
} from './registry';
import { useConfirmedSession } from './useConfirmedSession';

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
