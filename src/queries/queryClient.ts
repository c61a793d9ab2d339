import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { waitingTime } from '@/platform/waiting-time';
import { NoAnswerError } from '@/platform/endInTime';
import { notifyManager, onlineManager, QueryClient, replaceEqualDeep } from '@tanstack/react-query';

// The cache hears nothing of the network: what a reconnection refreshes is decided by the app's foreground state.
notifyManager.setScheduler(queueMicrotask);
onlineManager.setEventListener(() => undefined);

/** How often a read that fails is tried anew. */
function getRetries(error: Error): number {
  // A connection that has died unnoticed is replaced for the next try. Nobody waits for minutes to hear of it.
  if (error instanceof NoAnswerError) return 1;
  // A lost connection or a busy server may recover; a refusal stays one, and the user should hear of it at once.
  const isFinal = error instanceof RefusedRequestError && error.status !== 429 && error.status < 500;
  return isFinal ? 0 : 3;
}

const edits = new WeakSet<object>();

/**
 * Marks data that was made from what the cache holds. It shares all that has not changed already; comparing it record
 * by record would take several frames for a long list and copy what has only moved.
 */
export function asEdit<Data extends object>(data: Data): Data {
  edits.add(data);
  return data;
}

/** Everything that the app has read from the server. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // Whoever returns to the app reads all that is on screen anew, see `invalidate`.
      refetchOnWindowFocus: false,
      retry: (failureCount, error) => failureCount < getRetries(error),
      retryDelay: (failureCount) => waitingTime(Math.min(1000 * 2 ** failureCount, 30_000)),
      structuralSharing: (cached, next) =>
        edits.has(next as object) ? next : replaceEqualDeep(cached, next),
    },
  },
});
