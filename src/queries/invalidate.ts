import { waitingTime } from '@/platform/waiting-time';
import { focusManager, type Query, type QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

export const USE_CURRENT_USER_QUERY_KEY = 'USE_CURRENT_USER';

/** In milliseconds. What happens once is told several times: in the answer to whoever did it, and in events. */
const MOMENT = 100;

/** What is to be read anew together. */
interface Batch {
  queries: Set<Query>;
  /** Those of them whose running read began before the news: its answer may be from before them too. */
  outdated: Set<Query>;
  done: Promise<void>;
}
let nextBatch: Batch | undefined;

/**
 * Marks what matches as stale, and reads what is on screen anew; without a key that is everything. What is said within a
 * moment costs each read once. Completes when the answers are there.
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
    return readAnew(batch);
  });
  return { ...batch, done };
}

async function readAnew({ queries, outdated }: Pick<Batch, 'queries' | 'outdated'>): Promise<void> {
  // Nobody reads what is loaded while the app is away, and to load a conversation is to read it.
  if (!focusManager.isFocused()) return;

  const cache = queryClient.getQueryCache();
  const isDue = (query: Query) =>
    cache.get(query.queryHash) === query &&
    query.isActive() &&
    !query.isStatic() &&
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

// Nobody has told the app of what happened while it was away.
focusManager.subscribe((isFocused) => {
  if (isFocused) void invalidate();
});

/** Apart from the other invalidators, which bring all queries along, because the first screen needs it. */
export async function invalidateCurrentUser(): Promise<void> {
  await invalidate(USE_CURRENT_USER_QUERY_KEY);
}
