import type { WebsocketEvent } from '@/api/enumerations/realtime';
import type { RealtimeEventPayload } from '@/api/records/realtimeEvent';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { waitingTime } from '@/platform/waiting-time';
import { focusManager } from '@tanstack/react-query';
import { openChannel } from './openChannel';

/** What a listener does for each event. */
export type SocketEventCallbacks = {
  [Event in WebsocketEvent]?: (payload: RealtimeEventPayload<Event>) => void | Promise<void>;
} & {
  /** The connection is open: events arrive from now on. */
  connected?: () => void;
};

const listeners = new Map<string, SocketEventCallbacks>();
let closeChannel: (() => void) | undefined;
let wasRefused = false;

const TIME_BETWEEN_TRIES = 30_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Replaces the callbacks that the listener registered before. */
export function registerListenerCallbacks({
  listenerId,
  callbacks,
}: {
  listenerId: string;
  callbacks: SocketEventCallbacks;
}): void {
  listeners.set(listenerId, callbacks);
}

export function unregisterListenerCallbacks(listenerId: string): void {
  listeners.delete(listenerId);
}

/** All listeners share one connection. */
export function maybeCreateCustomerAndSubscription(): void {
  closeChannel ??= openChannel({
    onEvent: ({ event, payload }) => {
      // Loop over a copy: a callback may add or remove listeners.
      for (const callbacks of [...listeners.values()]) void notify(callbacks, event, payload);
    },
    onConnected: (isFirst) => {
      // Events were lost while the connection was down: refetch as after a return to the foreground.
      if (!isFirst || wasRefused) focusManager.onFocus();
      else for (const { connected } of listeners.values()) connected?.();
      wasRefused = false;
    },
    // The server refuses an account that is still incomplete. Try again later, or when the next listener mounts.
    onRefused: () => {
      closeChannel = undefined;
      wasRefused = true;
      clearTimeout(nextTry);
      nextTry = setTimeout(() => {
        if (listeners.size > 0) maybeCreateCustomerAndSubscription();
      }, waitingTime(TIME_BETWEEN_TRIES));
    },
  });
}

export function maybeCleanConsumerAndSubscription(): void {
  if (listeners.size > 0) return;
  clearTimeout(nextTry);
  closeChannel?.();
  closeChannel = undefined;
}

type Callback = (payload: RealtimeEventPayload) => void | Promise<void>;

/** Catches the errors of a listener, so that the others are still called. */
async function notify(callbacks: SocketEventCallbacks, event: WebsocketEvent, payload: RealtimeEventPayload) {
  // The cast is safe: the server pairs each event with its payload, which TypeScript cannot check here.
  const callback = callbacks[event] as Callback | undefined;
  try {
    await callback?.(payload);
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
