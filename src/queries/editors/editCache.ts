import { applicationStore } from '@/core/applicationStore';
import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { invalidate } from '../invalidate';
import { asEdit, queryClient } from '../queryClient';

/** What has happened to a record on the server. */
export const DataChangeKinds = { Replace: 'replace', Remove: 'remove', Add: 'add' } as const;
export type DataChangeKind = (typeof DataChangeKinds)[keyof typeof DataChangeKinds];

/** A change of what the cache holds. */
export interface CacheChange<Kind extends DataChangeKind> {
  kind: Kind;
  /** The server's, where the screen shows the change before it has come. */
  answer?: Promise<unknown>;
}

type Answer = CacheChange<DataChangeKind>['answer'];

/** Writes to the cache once no earlier answer can come and undo it. Then the server has the last word. */
async function edit(queryKey: QueryKey, write: () => void, answer?: Answer): Promise<void> {
  await queryClient.cancelQueries({ queryKey });
  write();
  const readAnew = () => void invalidate(...queryKey);
  if (answer) answer.then(readAnew, readAnew);
  else readAnew();
  // A screen whose first load was stopped on the way would wait for ever.
  void queryClient.refetchQueries(
    { queryKey, type: 'active', predicate: ({ state }) => state.status === 'pending' },
    { cancelRefetch: false },
  );
}

/** Writes one entry, which is created if need be, unless its session has ended before the server has answered. */
export async function writeEntry(queryKey: QueryKey, data: unknown, answer?: Answer): Promise<void> {
  const write = () => {
    if (applicationStore.getState().secrets) queryClient.setQueryData(queryKey, data);
  };
  await edit(queryKey, write, answer);
}

/** Changes every entry below a key that holds data. */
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

/** Changes the list that was created last below a key, which is usually the one on screen. All are read anew. */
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

/** Pages as the server sends them: items under the name of what they are. Totals beside them are left alone. */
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
