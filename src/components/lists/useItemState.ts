import { use, useState, useSyncExternalStore } from 'react';
import { createItemMemory } from './itemMemory';
import { RowContext } from './RowContext';

/** Like a state, but of the item that the row shows: scrolled away and back, the item still has it. */
export function useItemState<Value>(name: string, initial: Value) {
  const [ownMemory] = useState(createItemMemory);
  const { itemKey = '', memory = ownMemory } = use(RowContext) ?? {};
  const key = `${itemKey} ${name}`;
  const value = (useSyncExternalStore(memory.subscribe, () => memory.read(key)) ?? initial) as Value;

  return [value, (next: Value) => memory.write(key, next)] as const;
}
