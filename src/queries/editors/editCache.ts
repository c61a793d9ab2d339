import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { QueryKey } from '@tanstack/react-query';
import { asEdit, queryClient } from '../queryClient';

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
