import { request } from './request';
import type { ClientContext, RequestConfig, RequestOptions } from './types';

interface Content {
  /** Query values of a GET request, else the body; a form is sent as multipart. */
  payload?: RequestConfig['payload'];
  options?: RequestOptions;
}

/** The methods of HTTP, as one client sends them. */
function createMethods(context: ClientContext) {
  const send =
    (method: RequestConfig['method']) =>
    <Data = unknown>(url: string, { payload, options }: Content) =>
      request<Data>({
        ...context,
        method,
        url,
        type: payload instanceof FormData ? 'form-data' : 'json',
        payload,
        options,
      });
  return {
    get: send('GET'),
    post: send('POST'),
    put: send('PUT'),
    patch: send('PATCH'),
    remove: send('DELETE'),
  };
}

/** A group of endpoints, which a client builds with its own address and headers. */
export const defineEndpoints =
  <Endpoints>(define: (methods: ReturnType<typeof createMethods>) => Endpoints) =>
  (context: ClientContext): Endpoints =>
    define(createMethods(context));
