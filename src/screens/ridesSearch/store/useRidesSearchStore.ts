import { use } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { RidesSearchState } from './createRidesSearchStore';
import { RidesSearchStoreContext } from './RidesSearchStoreContext';

/** Reads a part of the search around the caller and redraws only when that part changes. */
export function useRidesSearchStore<Picked>(pick: (state: RidesSearchState) => Picked): Picked {
  const store = use(RidesSearchStoreContext);
  if (!store) throw new Error('Missing RidesSearchStoreContext.Provider in the tree');
  return useStore(store, useShallow(pick));
}
