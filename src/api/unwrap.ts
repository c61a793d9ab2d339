import type { Translate } from '@/i18n/types';
import { getErrorFromResponse, type RefusedRequestError } from './getErrorFromResponse';
import type { ApiResponse } from './transport/types';

/**
 * Returns the data of a successful response. Otherwise throws the refusal with its message; a form can pass `read` to
 * map the server's field names to its own.
 */
export function unwrap<Data>(
  response: ApiResponse<Data>,
  t?: Translate,
  read: (refusal: RefusedRequestError) => Error = (refusal) => refusal,
): Data {
  if (response.ok) return response.data;
  throw read(getErrorFromResponse(response, t));
}
