import { createContext, use, useState, useSyncExternalStore } from 'react';

/** State of the items of a list, by key. List rows are recycled for other items, so their own state would be lost. */
interface ItemMemory {
  read: (key: string) => unknown;
  write: (key: string, value: unknown) => void;
  subscribe: (listener: () => void) => () => void;
}

export interface Row {
  /** The item that the row shows at present. */
  itemKey: string;
  memory: ItemMemory;
}

/** The recycled list row around the reader; null outside such lists. */
export const RowContext = createContext<Row | null>(null);

export function createItemMemory(): ItemMemory {
  const values = new Map<string, unknown>();
  const listeners = new Set<() => void>();
  return {
    read: (key) => values.get(key),
    write: (key, value) => {
      values.set(key, value);
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** The memory of the item that the surrounding row shows; outside lists, a memory of the component's own. */
export function useItemMemory(name: string) {
  const [ownMemory] = useState(createItemMemory);
  const { itemKey = '', memory = ownMemory } = use(RowContext) ?? {};
  return { memory, key: `${itemKey} ${name}` };
}

/** Like `useState`, but the value belongs to the list item: it is still there after the item was scrolled out of view. */
export function useItemState<Value>(name: string, initial: Value) {
  const { memory, key } = useItemMemory(name);
  const value = (useSyncExternalStore(memory.subscribe, () => memory.read(key)) ?? initial) as Value;

  return [value, (next: Value) => memory.write(key, next)] as const;
}
