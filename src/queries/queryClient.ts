import { isLastWord } from '@/api/getErrorFromResponse';
import { reportFault } from '@/api/reportFault';
import { waitingTime } from '@/platform/waiting-time';
import { TimeoutError } from '@/platform/endInTime';
import {
  notifyManager,
  onlineManager,
  type Query,
  QueryCache,
  QueryClient,
  replaceEqualDeep,
} from '@tanstack/react-query';

notifyManager.setScheduler(queueMicrotask);
// Do not refetch when the network returns, as the library would: the app refetches when it returns to the foreground.
onlineManager.setEventListener(() => undefined);

/** How often to retry a failed read. */
function getRetries(error: Error): number {
  // One retry opens a new connection if the old one was dead. More would keep the user waiting for minutes.
  if (error instanceof TimeoutError) return 1;
  // Retry after a lost connection or an error of the server. Show a refusal that will not change at once.
  return isLastWord(error) ? 0 : 3;
}

const edits = new WeakSet<object>();

/**
 * Marks data that an editor made from cached data. Unchanged records are already the same objects, so the query client
 * can skip its comparison, which takes several frames for a long list.
 */
export function asEdit<Data extends object>(data: Data): Data {
  edits.add(data);
  return data;
}

/** The cache of everything that the app has read from the server. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: reportFault }),
  defaultOptions: {
    queries: {
      // `invalidate` refetches when the app returns to the foreground.
      refetchOnWindowFocus: false,
      retry: (failureCount, error) => failureCount < getRetries(error),
      retryDelay: (failureCount) => waitingTime(Math.min(1000 * 2 ** failureCount, 30_000)),
      structuralSharing: (cached, next) =>
        edits.has(next as object) ? next : replaceEqualDeep(cached, next),
    },
  },
});

const lastErrors = new WeakMap<Query, Error>();

/*
 * The library clears the error of a query without data when it refetches, so that a spinner would replace the message
 * at each return to the app. Keep the error until the refetch has ended. A component that mounts during the refetch
 * shows a spinner.
 */
queryClient.getQueryCache().subscribe((event) => {
  const { query, type } = event;
  const isFirstFetch = query.state.data === undefined && query.state.fetchStatus === 'fetching';
  if (type === 'observerAdded' && lastErrors.delete(query) && isFirstFetch)
    query.setState({ status: 'pending', error: null });
  if (type !== 'updated') return;
  if (event.action.type === 'error') lastErrors.set(query, event.action.error);
  const error = lastErrors.get(query);
  if (event.action.type === 'fetch' && isFirstFetch && error) query.setState({ status: 'error', error });
});
