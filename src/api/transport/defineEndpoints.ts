import { request } from './request';
import type { ClientContext, RequestConfig, RequestOptions } from './types';

interface Content {
  /** The query values of a GET request, otherwise the body. A `FormData` is sent as multipart. */
  payload?: RequestConfig['payload'];
  options?: RequestOptions;
}

/** One function for each HTTP method, with the address and headers of a client. */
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

/** Defines a group of endpoints. Each client creates them with its own address and headers. */
export const defineEndpoints =
  <Endpoints>(define: (methods: ReturnType<typeof createMethods>) => Endpoints) =>
  (context: ClientContext): Endpoints =>
    define(createMethods(context));
