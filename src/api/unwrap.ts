import type { Translate } from '@/i18n/types';
import { getErrorFromResponse, type RefusedRequestError } from './getErrorFromResponse';
import type { ApiResponse } from './transport/types';

/**
 * What the server has answered; where it has refused, throws why, with the text to show. A form that has names of its own
 * for the server's fields says how the refusal is to be read.
 */
export function unwrap<Data>(
  response: ApiResponse<Data>,
  t?: Translate,
  read: (refusal: RefusedRequestError) => Error = (refusal) => refusal,
): Data {
  if (response.ok) return response.data;
  throw read(getErrorFromResponse(response, t));
}
