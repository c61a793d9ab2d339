import { createRequiredContext } from '@/core/createRequiredContext';
import type { RidesSearchData } from './useRidesSearchData';

export const [RidesSearchDataContext, useRidesSearchDataContext] =
  createRequiredContext<RidesSearchData>('RidesSearchDataContext');

/** The results of one view of the search: the list or the map. */
export const RidesSearchDataProvider = RidesSearchDataContext.Provider;
