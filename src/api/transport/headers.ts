import type { HeaderRecord } from './types';

/** Holds the given record itself, not a copy: whoever changes it changes what the next requests send. */
export function createHeaderStore(initialHeaders: HeaderRecord = {}) {
  let headers = initialHeaders;

  return {
    getHeaders: () => headers,
    setHeaders: (newHeaders: HeaderRecord) => {
      headers = newHeaders;
    },
    removeHeaders: () => {
      headers = {};
    },
  };
}

/** Leaves out what has no value: it would travel as the text "null" or "undefined". */
export function presentHeaders(headers: Record<string, string | null | undefined>): HeaderRecord {
  return Object.fromEntries(
    Object.entries(headers).filter((header): header is [string, string] => header[1] != null),
  );
}
