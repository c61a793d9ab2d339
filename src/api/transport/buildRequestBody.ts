import type { RequestConfig } from './types';

export function buildRequestBody({
  payload,
  method,
  type,
}: Pick<RequestConfig, 'payload' | 'method' | 'type'>): FormData | string | undefined {
  if (method === 'GET' || payload === undefined) return undefined;
  return payload instanceof FormData && type === 'form-data' ? payload : JSON.stringify(payload);
}
