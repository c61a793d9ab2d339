import { WEBSOCKET_CHANNELS, type WebsocketEvent } from '@/api/enumerations/realtime';
import type { RealtimeEventPayload } from '@/api/records/realtimeEvent';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { Consumer } from '@rails/actioncable';
import { loadClient } from './loadClient';

// The channel's client wants to hear when its page is shown again. Phones have no pages and lack these functions.
const ignore = () => {};
globalThis.addEventListener ??= ignore;
globalThis.removeEventListener ??= ignore;

interface RealtimeEvent {
  event: WebsocketEvent;
  payload: RealtimeEventPayload;
}

interface ChannelObserver {
  onEvent(event: RealtimeEvent): void;
  /** From now on the server's events arrive; what it has told before is lost, a lot of it after a broken connection. */
  onConnected(isFirst: boolean): void;
  /** The channel could not be opened, or not for this session. */
  onRefused(): void;
}

/**
 * Who asks: a browser's socket sends no headers of its own, so the session's secrets travel in the subscription, which
 * keeps them out of addresses and logs.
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

/** Opens the server's channel of events for the signed-in user; the result closes it. */
export function openChannel({ onEvent, onConnected, onRefused }: ChannelObserver): () => void {
  const parameters = getSubscriptionParameters();
  let isClosed = false;
  let disconnect = () => {};

  const connect = async () => {
    const { createConsumer } = await loadClient();
    if (isClosed) return;

    const consumer = createConsumer(ENVIRONMENT_VARIABLES.cableUrl);
    const subscription = consumer.subscriptions.create(parameters, {
      received: onEvent,
      connected: ({ reconnected }: { reconnected: boolean }) => onConnected(!reconnected),
      rejected: () => {
        closeConnection(consumer);
        onRefused();
      },
    });
    disconnect = () => {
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

/** The library leaves a socket alone that is still connecting, and so does Android: it would stay open, unused. */
function closeConnection(consumer: Consumer): void {
  consumer.disconnect();
  const { webSocket } = (consumer as Consumer & { connection: { webSocket?: WebSocket } }).connection;
  if (!webSocket) return;
  webSocket.onopen = () => webSocket.close();
  webSocket.close();
}
