import { WEBSOCKET_CHANNELS, type WebsocketEvent } from '@/api/enumerations/realtime';
import type { RealtimeEventPayload } from '@/api/records/realtimeEvent';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { Consumer } from '@rails/actioncable';
import { focusManager } from '@tanstack/react-query';
import { loadClient } from './loadClient';

// Define these functions on phones, which lack them: the library would crash when it listens for the browser's
// visibility events.
const ignore = () => {};
globalThis.addEventListener ??= ignore;
globalThis.removeEventListener ??= ignore;

interface RealtimeEvent {
  event: WebsocketEvent;
  payload: RealtimeEventPayload;
}

interface ChannelObserver {
  onEvent(event: RealtimeEvent): void;
  /** Events arrive from now on. Those sent before are lost, which may be many after a broken connection. */
  onConnected(isFirst: boolean): void;
  /** The channel could not be opened, or the server rejected this session. */
  onRefused(): void;
}

/**
 * Identifies the session. A browser's socket cannot send headers, and an address could end up in logs, so the session's
 * secrets are sent in the subscription.
 */
function getSubscriptionParameters() {
  const { secrets } = applicationStore.getState();
  return {
    channel: WEBSOCKET_CHANNELS[0],
    'access-token': secrets?.accessToken,
    client: secrets?.client,
    uid: secrets?.uid,
  };
}

/** Opens the channel of realtime events for the signed-in user. Returns a function that closes it. */
export function openChannel({ onEvent, onConnected, onRefused }: ChannelObserver): () => void {
  const parameters = getSubscriptionParameters();
  let isClosed = false;
  let disconnect = () => {};

  const connect = async () => {
    const { createConsumer } = await loadClient();
    if (isClosed) return;

    const consumer = createConsumer(ENVIRONMENT_VARIABLES.cableUrl);
    const reconnect = () => focusManager.isFocused() && reopenIfStale(consumer);
    const stopWatchingFocus = focusManager.subscribe(reconnect);
    const subscription = consumer.subscriptions.create(parameters, {
      received: onEvent,
      connected: ({ reconnected }: { reconnected: boolean }) => onConnected(!reconnected),
      // The system may report only after the return to the app that the connection broke in the background.
      disconnected: reconnect,
      rejected: () => {
        stopWatchingFocus();
        closeConnection(consumer);
        onRefused();
      },
    });
    disconnect = () => {
      stopWatchingFocus();
      subscription.unsubscribe();
      closeConnection(consumer);
    };
  };
  connect().catch((error) => {
    ErrorMonitoring.exception(error);
    if (!isClosed) onRefused();
  });

  return () => {
    isClosed = true;
    disconnect();
  };
}

/** The parts of the library that its types leave out. */
interface OpenConsumer extends Consumer {
  connection: {
    webSocket?: WebSocket;
    monitor: { reconnectAttempts: number; connectionIsStale(): boolean };
    isActive(): boolean;
    reopen(): void;
  };
}

/**
 * Opens a new connection at once when the app returns. The library notices by itself that the old one is silent, but only
 * some seconds later.
 */
function reopenIfStale(consumer: Consumer): void {
  const { connection } = consumer as OpenConsumer;
  if (!connection.monitor.connectionIsStale()) return;
  // With an attempt counted, the library reports a reconnection instead of a first connection.
  connection.monitor.reconnectAttempts += 1;
  connection.reopen();
}

/** Neither the library nor Android closes a socket that is still connecting: close it as soon as it is open. */
function closeConnection(consumer: Consumer): void {
  consumer.disconnect();
  const { connection } = consumer as OpenConsumer;
  // `reopen` opens the new socket half a second later, even after `disconnect`, unless the connection seems to be active.
  connection.isActive = () => true;
  const { webSocket } = connection;
  if (!webSocket) return;
  webSocket.onopen = () => webSocket.close();
  webSocket.close();
}
