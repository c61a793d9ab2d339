import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { hashKey, type QueryKey } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** Thrown when the server's terms have changed. The message is shown to the user. */
export class ChangedTermsError extends RefusedRequestError {
  constructor(message: string) {
    super(message, 422);
  }
}

interface Agreement<Data> {
  /** The data that the user has seen, from `useSeen`. */
  seen: Data;
  queryKey: QueryKey;
  /** Loads the same data from the server. */
  query: () => Promise<Data>;
  /** Returns the part of the data that the user agrees to, such as the price. */
  getTerms: (data: Data) => unknown;
  getMessage: (current: Data) => string;
}

/**
 * Users agree only to what they have seen. Call this before a request that moves money or accepts a price or terms. If
 * the server's terms have changed, they are written to the cache, so that they show, and this function throws.
 */
export async function requireSeen<Data>({ seen, queryKey, query, getTerms, getMessage }: Agreement<Data>) {
  // Cancel running fetches: their answers may be older than the change.
  await queryClient.cancelQueries({ queryKey, exact: true });
  const current = await queryClient.fetchQuery({ queryKey, queryFn: query });
  if (hashKey([getTerms(current)]) !== hashKey([getTerms(seen)]))
    throw new ChangedTermsError(getMessage(current));
}
