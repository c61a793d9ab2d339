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
  done: Promise<void>;
}
let nextBatch: Batch | undefined;

/**
 * Marks the queries below this key as stale, or all without a key, and refetches those on screen. Resolves after that.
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
  await nextBatch.done;
}

function startBatch(): Batch {
  const batch = { queries: new Set<Query>(), outdated: new Set<Query>() };
  const done = new Promise((resolve) => setTimeout(resolve, waitingTime(MOMENT))).then(() => {
    nextBatch = undefined;
    return refetch(batch);
  });
  return { ...batch, done };
}

/** Unlike the query's own `isStatic`, this holds before the answer too. */
const isReadOnce = (query: Query) => query.observers.some(({ options }) => options.staleTime === 'static');

async function refetch({ queries, outdated }: Pick<Batch, 'queries' | 'outdated'>): Promise<void> {
  // Do not fetch in the background, where loading a conversation would mark its messages as read.
  if (!focusManager.isFocused()) return;

  const cache = queryClient.getQueryCache();
  const isDue = (query: Query) =>
    cache.get(query.queryHash) === query &&
    query.isActive() &&
    !isReadOnce(query) &&
    (query.state.isInvalidated || outdated.has(query));

  await Promise.allSettled(
    [...queries].filter(isDue).map((query) => {
      if (outdated.has(query)) void query.cancel({ silent: true });
      return query.fetch();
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

/** Not in `invalidators.ts`, which imports every query: the first screen needs only this function. */
export async function invalidateCurrentUser(): Promise<void> {
  await invalidate(USE_CURRENT_USER_QUERY_KEY);
}
