/** What the rows of a list remember, by item. */
export interface ItemMemory {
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
