import { buildContentHeaders } from './buildContentHeaders';
import { buildQueryString } from './buildQueryString';
import { buildRequestBody } from './buildRequestBody';
import type { ApiResponse, RequestConfig } from './types';

/** Rejects only when there is no answer or when the answer is not JSON: a refusal is an ordinary result. */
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

  // Looked up at each call, so that monitors added later see the requests of clients made earlier.
  const response = await globalThis.fetch(baseURL + url + buildQueryString({ method, payload }), {
    method,
    ...baseOptions,
    ...options,
    headers,
    ...(body === undefined ? {} : { body }),
  });
  const data: unknown = response.status === 204 ? {} : await response.json();

  return Object.assign(response, { data }) as ApiResponse<Data>;
}
