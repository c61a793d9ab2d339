import type { HeaderRecord } from './types';

/** Leaves out what has no value: it would travel as the text "null" or "undefined". */
export function presentHeaders(headers: Record<string, string | null | undefined>): HeaderRecord {
  return Object.fromEntries(
    Object.entries(headers).filter((header): header is [string, string] => header[1] != null),
  );
}
