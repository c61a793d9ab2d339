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
