import type { HeaderRecord } from './types';

/** Keeps the given record itself, not a copy: changing the record changes the headers of the next requests. */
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

/** Removes headers without a value, which would be sent as the text "null" or "undefined". */
export function presentHeaders(headers: Record<string, string | null | undefined>): HeaderRecord {
  return Object.fromEntries(
    Object.entries(headers).filter((header): header is [string, string] => header[1] != null),
  );
}
