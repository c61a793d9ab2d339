import type { RequestConfig } from './types';

export function buildQueryString({ method, payload }: Pick<RequestConfig, 'method' | 'payload'>): string {
  if (method !== 'GET' || payload === undefined) return '';
  if (typeof payload === 'string') return `?${payload}`;
  if (Array.isArray(payload) || payload instanceof FormData) return '';

  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(payload)) {
    if (value == null) continue;
    if (Array.isArray(value)) value.forEach((element) => query.append(`${name}[]`, String(element)));
    else query.append(name, String(value));
  }
  return `?${query.toString()}`;
}
