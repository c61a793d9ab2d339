import { withoutQuery } from '@/core/log';
import type { Translate } from '@/i18n/types';
import { RefusedRequestError } from './RefusedRequestError';
import type { ApiFailure, ApiResponse } from './transport/types';

/** Key of the generic error text in the namespace "commons". */
export const defaultErrorKey = 'anErrorOccurred';

/** Shown where no translation is at hand. */
export const defaultMessage = 'An error occurred';

/** The error to throw for a refused request, with the text to show. */
export function getErrorFromResponse(response: ApiFailure, translate?: Translate): RefusedRequestError;
export function getErrorFromResponse(
  response: ApiResponse,
  translate?: Translate,
): RefusedRequestError | undefined;
export function getErrorFromResponse(
  response: ApiResponse,
  translate?: Translate,
): RefusedRequestError | undefined {
  if (response.ok) return undefined;
  return new RefusedRequestError(getMessage(response, translate), response.status);
}

function getMessage({ status, url, data }: ApiFailure, translate?: Translate): string {
  if (status === 429) return translate?.('throttled', { ns: 'commons' }) || defaultMessage;
  if (status === 404) return `404 not found when hitting ${withoutQuery(url)}`;

  const { error, errors } = data;
  if (typeof error === 'string') return error;
  if (Array.isArray(errors) && typeof errors[0] === 'string') return errors[0];

  return translate?.(defaultErrorKey, { ns: 'commons' }) || defaultMessage;
}
