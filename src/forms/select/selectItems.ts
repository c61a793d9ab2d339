import type { ReactNode } from 'react';

export interface SelectItem {
  /** Stands in the closed field, and in the list unless the item has a text for it. */
  label: ReactNode;
  bottomModalLabel?: ReactNode;
  /** Position in the list, 0 without one; equals keep the order of the record. */
  index?: number;
}

/** The choices of a select by their keys. A key is what the select reports. */
export type SelectItems = Readonly<Record<string, SelectItem>>;

export interface ListedItem extends SelectItem {
  id: string;
}

export function sortItems(items: SelectItems): ListedItem[] {
  return Object.entries(items)
    .map(([id, item]) => ({ ...item, id }))
    .sort((first, second) => (first.index ?? 0) - (second.index ?? 0));
}
