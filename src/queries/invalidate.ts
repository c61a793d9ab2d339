import { waitingTime } from '@/platform/waiting-time';
import { focusManager, type Query, type QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

export const USE_CURRENT_USER_QUERY_KEY = 'USE_CURRENT_USER';

/**
 * Invalidations within this time, in milliseconds, share one refetch, because the server reports one change in several
 * events.
 */
const MOMENT = 100;

/** The queries to refetch together. */
interface Batch {
  queries: Set<Query>;
  /**
   * Queries of the batch that were already fetching. Their answers may be older than the change, so fetch them again.
   */
  outdated: Set<Query>;
  /** Resolves once the refetches have started, with the refetch of each query. */
  refetches: Promise<Map<Query, Promise<unknown>>>;
}
let nextBatch: Batch | undefined;

/**
 * Marks the queries below this key as stale, or all without a key, and refetches those on screen. Resolves once these
 * have ended, well or badly. After an action, wait only if the next screen would show something false: a read may fail
 * for seconds or hang for a minute.
 */
export async function invalidate(...queryKey: QueryKey): Promise<void> {
  void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  const queries = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  if (queries.length === 0) return;

  nextBatch ??= startBatch();
  for (const query of queries) {
    nextBatch.queries.add(query);
    if (query.state.fetchStatus !== 'idle') nextBatch.outdated.add(query);
  }
  const refetches = await nextBatch.refetches;
  await Promise.allSettled(queries.map((query) => refetches.get(query)));
}

function startBatch(): Batch {
  const batch = { queries: new Set<Query>(), outdated: new Set<Query>() };
  const refetches = new Promise((resolve) => setTimeout(resolve, waitingTime(MOMENT))).then(() => {
    nextBatch = undefined;
    return refetch(batch);
  });
  return { ...batch, refetches };
}

/** Whether the query is fetched only once. The query's own `isStatic` is false until the server has answered. */
const isReadOnce = (query: Query) => query.observers.some(({ options }) => options.staleTime === 'static');

function refetch({ queries, outdated }: Pick<Batch, 'queries' | 'outdated'>): Map<Query, Promise<unknown>> {
  // Do not fetch in the background, where loading a conversation would mark its messages as read.
  if (!focusManager.isFocused()) return new Map();

  const cache = queryClient.getQueryCache();
  const isDue = (query: Query) =>
    cache.get(query.queryHash) === query &&
    query.isActive() &&
    !isReadOnce(query) &&
    (query.state.isInvalidated || outdated.has(query));

  return new Map(
    [...queries].filter(isDue).map((query) => {
      if (outdated.has(query)) void query.cancel({ silent: true });
      const fetching = query.fetch();
      // The components that use the query show the error.
      fetching.catch(() => {});
      return [query, fetching];
    }),
  );
}

/**
 * Discards what a screen has read and could not render. Data that other screens show are refetched; the rest is removed
 * from the cache, so that the screen loads it again.
 */
export async function forgetReads(): Promise<void> {
  await invalidate();
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
}

// The app receives no realtime events in the background, so refetch everything on screen when it returns.
focusManager.subscribe((isFocused) => {
  if (isFocused) void invalidate();
});

/** This function is not in `invalidators.ts`, because the first screen needs it, and that file imports every query. */
export async function invalidateCurrentUser(): Promise<void> {
  await invalidate(USE_CURRENT_USER_QUERY_KEY);
}
