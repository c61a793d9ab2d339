import type { keepPreviousData } from '@tanstack/react-query';

/** What a screen may ask of a cached read. To act on each answer, see `useFetchedData`. */
export interface QueryOptions {
  /** While it is false nothing is fetched, and the read is neither loading nor failed. */
  enabled?: boolean;
  /** How long the data outlives the last screen that shows it; 0 makes every visit start afresh. */
  gcTime?: number;
  /** For the answer to one press, which acts once: later refetches leave the read alone, also one that has failed. */
  staleTime?: 'static';
}

export interface WithQueryOptions {
  options?: QueryOptions;
}

export interface PagedQueryOptions extends QueryOptions {
  /** `keepPreviousData` goes on showing the former results until those of new arguments arrive. */
  placeholderData?: typeof keepPreviousData;
}

export interface WithPagedQueryOptions {
  options?: PagedQueryOptions;
}

/** Ids as screens have them: the record that names one may still be on its way, and nothing is fetched before. */
export type Expected<Ids> = { [Name in keyof Ids]: Ids[Name] | null | undefined };
