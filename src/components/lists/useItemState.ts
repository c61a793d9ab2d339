import { use, useState, useSyncExternalStore } from 'react';
import { createItemMemory } from './itemMemory';
import { RowContext } from './RowContext';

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
