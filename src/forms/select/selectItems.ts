import type { ReactNode } from 'react';

export interface SelectItem {
  /** Shown in the closed field, and in the list unless there is a `bottomModalLabel`. */
  label: ReactNode;
  bottomModalLabel?: ReactNode;
  /** Sorts the list, 0 by default. Items with the same index keep the order of the record. */
  index?: number;
}

/** The choices of a select by their keys. `onChange` gets the key. */
export type SelectItems = Readonly<Record<string, SelectItem>>;

interface ListedItem extends SelectItem {
  id: string;
}

export function sortItems(items: SelectItems): ListedItem[] {
  return Object.entries(items)
    .map(([id, item]) => ({ ...item, id }))
    .sort((first, second) => (first.index ?? 0) - (second.index ?? 0));
}
