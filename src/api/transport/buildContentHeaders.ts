import type { ContentType, HeaderRecord } from './types';

export function buildContentHeaders({ type, body }: { type: ContentType; body?: unknown }): HeaderRecord {
  // The platform itself writes the multipart content type, with its boundary.
  if (type === 'form-data') return { Accept: 'multipart/form-data' };
  return body === undefined
    ? { Accept: 'application/json' }
    : { 'Content-Type': 'application/json', Accept: 'application/json' };
}
