import { randomUUID } from 'node:crypto';
import { tooLarge } from '../refusals';
import type { StoredFile } from './records';
import type { Store } from './store';

export const MAX_DOCUMENT_SIZE = 7_000_000;
const MAX_TOTAL_SIZE = 1_000_000_000;

const PICTURE_SIGNATURES: [type: string, offset: number, bytes: string][] = [
  ['image/jpeg', 0, '\xff\xd8\xff'],
  ['image/png', 0, '\x89PNG\r\n\x1a\n'],
  ['image/gif', 0, 'GIF8'],
  ['image/webp', 8, 'WEBP'],
  ['image/heic', 4, 'ftyphei'],
  ['image/heic', 4, 'ftyphev'],
  ['image/heic', 4, 'ftypmif1'],
  ['image/heic', 4, 'ftypmsf1'],
];

/** The type of an image according to its first bytes, or null. The name and type in the request are not trusted. */
export function detectPicture(data: Buffer): string | null {
  const start = data.toString('latin1', 0, 16);
  return PICTURE_SIGNATURES.find(([, offset, bytes]) => start.startsWith(bytes, offset))?.[0] ?? null;
}

export function detectDocument(data: Buffer): string | null {
  return data.toString('latin1', 0, 5) === '%PDF-' ? 'application/pdf' : detectPicture(data);
}

/** Stores a file and returns the path under which it is served. */
export function keepFile(store: Store, file: StoredFile): string {
  let total = file.data.length;
  for (const { data } of store.files.values()) total += data.length;
  if (total > MAX_TOTAL_SIZE) throw tooLarge();
  const path = `/files/${randomUUID()}`;
  store.files.set(path, file);
  return path;
}
