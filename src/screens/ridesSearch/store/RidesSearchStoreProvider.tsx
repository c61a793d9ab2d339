import type { RouteOf } from '@/app/routes';
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { createRidesSearchStore } from './createRidesSearchStore';
import { RidesSearchStoreContext } from './RidesSearchStoreContext';

/** Gives each search screen a search of its own, which starts with the screen's first parameters. */
export function RidesSearchStoreProvider({ children }: { children: ReactNode }) {
  const store = useCreateRidesSearchStore();
  return <RidesSearchStoreContext value={store}>{children}</RidesSearchStoreContext>;
}

export function useCreateRidesSearchStore() {
  const { params } = useRoute<RouteOf<'RidesSearch'>>();
  const [store] = useState(() => createRidesSearchStore(params));
  return store;
}
