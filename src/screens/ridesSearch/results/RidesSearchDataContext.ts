import { createRequiredContext } from '@/core/createRequiredContext';
import type { RidesSearchData } from './useRidesSearchData';

export const [RidesSearchDataContext, useRidesSearchDataContext] =
  createRequiredContext<RidesSearchData>('RidesSearchDataContext');

/** The results of one half of the search screen, list or map. */
export const RidesSearchDataProvider = RidesSearchDataContext.Provider;
