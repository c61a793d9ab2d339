import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext } from 'react';
import type { RidesSearchStore } from './createRidesSearchStore';

export const RidesSearchStoreContext = handOnToSheets(createContext<RidesSearchStore | null>(null));
