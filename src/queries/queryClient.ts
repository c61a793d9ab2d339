import { waitingTime } from '@/platform/waiting-time';
import { onlineManager, QueryClient } from '@tanstack/react-query';

// The cache hears nothing of the network: what a reconnection refreshes is decided by the app's foreground state.
onlineManager.setEventListener(() => undefined);

/** Everything that the app has read from the server. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retryDelay: (failureCount) => waitingTime(Math.min(1000 * 2 ** failureCount, 30_000)) },
  },
});
