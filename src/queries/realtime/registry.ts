import type { WebsocketEvent } from '@/api/enumerations/realtime';
import type { RealtimeEventPayload } from '@/api/records/realtimeEvent';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { waitingTime } from '@/platform/waiting-time';
import { focusManager } from '@tanstack/react-query';
import { openChannel } from './openChannel';

/** What a listener wants to hear of, and what it does then. */
export type SocketEventCallbacks = {
  [Event in WebsocketEvent]?: (payload: RealtimeEventPayload<Event>) => void | Promise<void>;
} & {
  /** The app hears the server from now on. */
  connected?: () => void;
};

const listeners = new Map<string, SocketEventCallbacks>();
let closeChannel: (() => void) | undefined;
let wasRefused = false;

const TIME_BETWEEN_TRIES = 30_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Takes the place of what the listener had registered before. */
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
      // A callback may add or remove listeners.
      for (const callbacks of [...listeners.values()]) void notify(callbacks, event, payload);
    },
    onConnected: (isFirst) => {
      // As after a return to the foreground.
      if (!isFirst || wasRefused) focusManager.onFocus();
      else for (const { connected } of listeners.values()) connected?.();
      wasRefused = false;
    },
    // An account may only just be complete: whoever still listens then tries again, and so does the next listener.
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

/** A listener that fails does not keep the others from hearing. */
async function notify(callbacks: SocketEventCallbacks, event: WebsocketEvent, payload: RealtimeEventPayload) {
  // The server pairs events with their payloads; the compiler cannot know that it did.
  const callback = callbacks[event] as Callback | undefined;
  try {
    await callback?.(payload);
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
