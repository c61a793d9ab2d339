import type { keepPreviousData } from '@tanstack/react-query';

/** The options of a cached read. To run code after each fetch, see `useFetchedData`. */
export interface QueryOptions {
  /** While `enabled` is false, nothing is fetched, and the read is neither loading nor failed. */
  enabled?: boolean;
  /**
   * How long the data stay cached after the last screen that shows them has unmounted; 0 fetches them again at each visit.
   */
  gcTime?: number;
  /** "static" is for data that belong to one press: refetches leave the read alone, even if it failed. */
  staleTime?: 'static';
}

export interface WithQueryOptions {
  options?: QueryOptions;
}

export interface PagedQueryOptions extends QueryOptions {
  /** `keepPreviousData` shows the results of the previous arguments until the new ones have loaded. */
  placeholderData?: typeof keepPreviousData;
}

export interface WithPagedQueryOptions {
  options?: PagedQueryOptions;
}

/** Ids may be missing while the record that contains them is loading. Until then, nothing is fetched. */
export type Expected<Ids> = { [Name in keyof Ids]: Ids[Name] | null | undefined };
