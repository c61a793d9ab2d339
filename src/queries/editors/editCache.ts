import { applicationStore } from '@/core/applicationStore';
import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { invalidate } from '../invalidate';
import { asEdit, queryClient } from '../queryClient';

/** What has happened to a record on the server. */
export const DataChangeKinds = { Replace: 'replace', Remove: 'remove', Add: 'add' } as const;
export type DataChangeKind = (typeof DataChangeKinds)[keyof typeof DataChangeKinds];

/** A change to cached records. */
export interface CacheChange<Kind extends DataChangeKind> {
  kind: Kind;
  /** For an optimistic change: the running request. The cache is refetched when the request ends, not before. */
  answer?: Promise<unknown>;
}

type Answer = CacheChange<DataChangeKind>['answer'];

/**
 * Writes to the cache and refetches. Running fetches are cancelled first: their older answers would undo the change.
 */
async function edit(queryKey: QueryKey, write: () => void, answer?: Answer): Promise<void> {
  await queryClient.cancelQueries({ queryKey });
  write();
  const refetch = () => void invalidate(...queryKey);
  if (answer) answer.then(refetch, refetch);
  else refetch();
  // `cancelQueries` also stops first loads. Start them again, or their screens would keep the spinner.
  void queryClient.refetchQueries(
    { queryKey, type: 'active', predicate: ({ state }) => state.status === 'pending' },
    { cancelRefetch: false },
  );
}

/** Writes one cache entry and creates it if needed. Does nothing once the user has signed out. */
export async function writeEntry(queryKey: QueryKey, data: unknown, answer?: Answer): Promise<void> {
  const write = () => {
    if (applicationStore.getState().secrets) queryClient.setQueryData(queryKey, data);
  };
  await edit(queryKey, write, answer);
}

/** Changes all entries that have data and whose key starts with `queryKey`. */
export function changeEntries<Data extends object>(
  queryKey: QueryKey,
  change: (data: Data) => Data,
  answer?: Answer,
): Promise<void> {
  const write = () =>
    queryClient.setQueriesData<Data>({ queryKey }, (data) =>
      data === undefined ? data : asEdit(change(data)),
    );
  return edit(queryKey, write, answer);
}

/** Changes the list that was created last, which is usually the one on screen. All lists of this key are refetched. */
export function changeLatestList<List extends object>(
  listsKey: string,
  change: (list: List) => List,
  answer?: Answer,
): Promise<void> {
  const queryKey = [listsKey];
  const write = () => {
    const [latestKey, list] = queryClient.getQueriesData<List>({ queryKey }).at(-1) ?? [];
    if (latestKey && list) queryClient.setQueryData(latestKey, asEdit(change(list)));
  };
  return edit(queryKey, write, answer);
}

/** Pages as the server sends them, with the items under a name such as "rides". Edits leave the totals as they are. */
export type PaginatedList<Name extends string, Item> = InfiniteData<Record<Name, Item[]>>;

export function editPages<Name extends string, Item>(
  list: PaginatedList<Name, Item>,
  name: Name,
  edit: (items: Item[], pageIndex: number) => Item[],
): PaginatedList<Name, Item> {
  return { ...list, pages: list.pages.map((page, index) => ({ ...page, [name]: edit(page[name], index) })) };
}

export const without = <Item extends { id: number }>(items: Item[], id: number) =>
  items.filter((item) => item.id !== id);

export const withReplaced = <Item extends { id: number }>(items: Item[], record: Item) =>
  items.map((item) => (item.id === record.id ? record : item));
