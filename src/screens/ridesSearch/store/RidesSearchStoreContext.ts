import { createContext } from 'react';
import type { RidesSearchStore } from './createRidesSearchStore';

export const RidesSearchStoreContext = createContext<RidesSearchStore | null>(null);
