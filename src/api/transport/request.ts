import { endInTime, NoAnswerError } from '@/platform/endInTime';
import type { ApiResponse, ContentType, HeaderRecord, RequestConfig } from './types';

/** Rejects with a `NoAnswerError` if there is no answer in time or it is not JSON. A refusal resolves with `ok: false`. */
export async function request<Data>({
  method,
  baseURL,
  baseOptions,
  url,
  type = 'json',
  payload,
  options,
  getHeaders,
}: RequestConfig): Promise<ApiResponse<Data>> {
  const body = buildRequestBody({ payload, method, type });
  const headers = { ...buildContentHeaders({ type, body }), ...getHeaders(), ...options?.headers };

  const send = async (signal: AbortSignal) => {
    // Read `fetch` at each call: monitors that are added later replace it.
    const response = await globalThis.fetch(baseURL + url + buildQueryString({ method, payload }), {
      method,
      signal,
      ...baseOptions,
      ...options,
      headers,
      ...(body === undefined ? {} : { body }),
    });
    const data: unknown = response.status === 204 ? {} : await response.json();

    return Object.assign(response, { data }) as ApiResponse<Data>;
  };
  return endInTime(send, type === 'form-data' ? 'files' : 'answer').catch((error: unknown) => {
    throw error instanceof NoAnswerError ? error : new NoAnswerError(String(error));
  });
}

function buildContentHeaders({ type, body }: { type: ContentType; body?: unknown }): HeaderRecord {
  // Set no content type for forms: the platform adds it, with the boundary between the parts.
  if (type === 'form-data') return { Accept: 'multipart/form-data' };
  return body === undefined
    ? { Accept: 'application/json' }
    : { 'Content-Type': 'application/json', Accept: 'application/json' };
}

function buildQueryString({ method, payload }: Pick<RequestConfig, 'method' | 'payload'>): string {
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

function buildRequestBody({
  payload,
  method,
  type,
}: Pick<RequestConfig, 'payload' | 'method' | 'type'>): FormData | string | undefined {
  if (method === 'GET' || payload === undefined) return undefined;
  return payload instanceof FormData && type === 'form-data' ? payload : JSON.stringify(payload);
}
