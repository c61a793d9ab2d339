import type { Translate } from '@/i18n/types';
import type { ApiFailure, ApiResponse } from './transport/types';

/** Key of the generic error text in the namespace "commons". */
export const defaultErrorKey = 'anErrorOccurred';

/** Shown where no translation is at hand. */
export const defaultMessage = 'An error occurred';

/** The error to throw for a refused request, with the text to show. */
export function getErrorFromResponse(response: ApiFailure, translate?: Translate): Error;
export function getErrorFromResponse(response: ApiResponse, translate?: Translate): Error | undefined;
export function getErrorFromResponse(response: ApiResponse, translate?: Translate): Error | undefined {
  if (response.ok) return undefined;
  if (response.status === 429) {
    return new Error(translate?.('throttled', { ns: 'commons' }) || defaultMessage);
  }
  if (response.status === 404) {
    // The query can hold a phone number or an access token.
    return new Error(`404 not found when hitting ${response.url.split('?')[0]}`);
  }

  const { error, errors } = response.data;
  if (typeof error === 'string') return new Error(error);
  if (Array.isArray(errors) && typeof errors[0] === 'string') return new Error(errors[0]);

  return new Error(translate?.(defaultErrorKey, { ns: 'commons' }) || defaultMessage);
}
