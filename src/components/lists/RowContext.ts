import { createContext, use, useState, useSyncExternalStore } from 'react';

export interface Row {
  /** Which item the row shows. Rows are used again for other items. */
  itemKey: string;
  /** Shared by all that the item shows. */
  memory: ItemMemory;
}

/** The row of a fast list around the reader, if there is one. */
export const RowContext = createContext<Row | null>(null);

/** What the rows of a list remember, by item. */
interface ItemMemory {
  read: (key: string) => unknown;
  write: (key: string, value: unknown) => void;
  subscribe: (listener: () => void) => () => void;
}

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

/** Where the caller keeps what belongs to the item that its row shows; outside lists it keeps it for itself. */
export function useItemMemory(name: string) {
  const [ownMemory] = useState(createItemMemory);
  const { itemKey = '', memory = ownMemory } = use(RowContext) ?? {};
  return { memory, key: `${itemKey} ${name}` };
}

/** Like a state, but of the item that the row shows: scrolled away and back, the item still has it. */
export function useItemState<Value>(name: string, initial: Value) {
  const { memory, key } = useItemMemory(name);
  const value = (useSyncExternalStore(memory.subscribe, () => memory.read(key)) ?? initial) as Value;

  return [value, (next: Value) => memory.write(key, next)] as const;
}
