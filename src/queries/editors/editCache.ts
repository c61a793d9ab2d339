import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { asEdit, queryClient } from '../queryClient';

/** What has happened to a record on the server. */
export const DataChangeKinds = { Replace: 'replace', Remove: 'remove', Add: 'add' } as const;
export type DataChangeKind = (typeof DataChangeKinds)[keyof typeof DataChangeKinds];

/** Writes to the cache once no earlier answer can come and undo it. */
async function edit(queryKey: QueryKey, write: () => void): Promise<void> {
  await queryClient.cancelQueries({ queryKey });
  write();
  // A screen whose first load was stopped on the way would wait for ever.
  void queryClient.refetchQueries(
    { queryKey, type: 'active', predicate: ({ state }) => state.status === 'pending' },
    { cancelRefetch: false },
  );
}

/** Writes one entry, which is created if need be, unless its session has ended before the server has answered. */
export async function writeEntry(queryKey: QueryKey, data: unknown): Promise<void> {
  await edit(queryKey, () => {
    if (applicationStore.getState().secrets) queryClient.setQueryData(queryKey, data);
  });
}

/** Changes every entry below a key that holds data. */
export function changeEntries<Data extends object>(
  queryKey: QueryKey,
  change: (data: Data) => Data,
): Promise<void> {
  return edit(queryKey, () =>
    queryClient.setQueriesData<Data>({ queryKey }, (data) =>
      data === undefined ? data : asEdit(change(data)),
    ),
  );
}

/**
 * Changes the list that was created last below a key, which is usually the one on screen; those with other filters wait
 * for their next reload. A change that gives nothing leaves the list alone.
 */
export function changeLatestList<List extends object>(
  listsKey: string,
  change: (list: List) => List | undefined,
): Promise<void> {
  const queryKey = [listsKey];
  return edit(queryKey, () => {
    const [latestKey, list] = queryClient.getQueriesData<List>({ queryKey }).at(-1) ?? [];
    const changedList = list && change(list);
    if (latestKey && changedList) queryClient.setQueryData(latestKey, asEdit(changedList));
  });
}

export function refuseKind(editor: string): undefined {
  log(editor, 'Unhandled data change kind.');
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
