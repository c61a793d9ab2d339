import { createContext, use } from 'react';
import type { RidesSearchData } from './useRidesSearchData';

const RidesSearchDataContext = createContext<RidesSearchData | null>(null);

/** The results of one half of the search screen, list or map. */
export const RidesSearchDataProvider = RidesSearchDataContext.Provider;

export function useRidesSearchDataContext(): RidesSearchData {
  const data = use(RidesSearchDataContext);
  if (!data) throw new Error('There is no RidesSearchDataProvider around this component.');
  return data;
}
