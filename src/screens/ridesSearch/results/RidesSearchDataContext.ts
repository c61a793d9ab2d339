import { createContext, use } from 'react';
import type { RidesSearchData } from './useRidesSearchData';

/** The results of one half of the search screen, list or map. */
export const RidesSearchDataContext = createContext<Partial<RidesSearchData>>({});

export const RidesSearchDataProvider = RidesSearchDataContext.Provider;

export function useRidesSearchDataContext(): Partial<RidesSearchData> {
  return use(RidesSearchDataContext);
}
