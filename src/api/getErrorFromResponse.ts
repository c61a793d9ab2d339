import { withoutQuery } from '@/core/log';
import type { Translate } from '@/i18n/types';
import type { ApiErrorBody, ApiFailure, ApiResponse, FieldErrors } from './transport/types';

/** The server has answered, but not with what was asked for. */
export class RefusedRequestError extends Error {
  constructor(
    message: string,
    readonly status: number,
    /** What is wrong with single fields, by the names that the server gives them. */
    readonly errors?: FieldErrors,
  ) {
    super(message);
  }
}

/** Whether the server has said no. One in trouble may have done what it was told before it broke. */
export function isRefusal(error: unknown): boolean {
  return error instanceof RefusedRequestError && error.status < 500;
}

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
  return response.ok ? undefined : getRefusal(response, translate);
}

/** For an answer that brings no success, although its status says nothing of a refusal. */
export function getErrorFromUnsuccessfulResponse(
  { status, url, data }: ApiResponse,
  translate?: Translate,
): RefusedRequestError {
  return getRefusal({ status, url, data: data as ApiErrorBody }, translate);
}

type Refusal = Pick<ApiFailure, 'status' | 'url' | 'data'>;

function getRefusal(response: Refusal, translate?: Translate): RefusedRequestError {
  const { status, data } = response;
  const namesFields = status !== 429 && data?.errors && !Array.isArray(data.errors);
  return new RefusedRequestError(
    getMessage(response, translate),
    status,
    namesFields ? (data.errors as FieldErrors) : undefined,
  );
}

function getMessage({ status, url, data }: Refusal, translate?: Translate): string {
  if (status === 429) return translate?.('throttled', { ns: 'commons' }) || defaultMessage;
  if (status === 404) return `404 not found when hitting ${withoutQuery(url)}`;

  const { error, errors } = data;
  // Screens take an error without words for none.
  if (typeof error === 'string' && error) return error;
  if (Array.isArray(errors) && typeof errors[0] === 'string') return errors[0];

  return translate?.(defaultErrorKey, { ns: 'commons' }) || defaultMessage;
}

/**
 * What to tell the user. A lost connection or a broken answer comes in the platform's own words, which say nothing to
 * them; a refusal read without translation comes in English, and so does the address of what is not there.
 */
export function getErrorMessage(error: Error, t: Translate): string {
  const { name, message } = error;
  if (error instanceof RefusedRequestError) {
    if (error.errors) return getSentences(error.errors) || message;
    if (error.status === 404) return t(defaultErrorKey, { ns: 'commons' });
  }
  return name === 'Error' && message && message !== defaultMessage
    ? message
    : t(defaultErrorKey, { ns: 'commons' });
}

/** For whoever has no fields to show them under. */
function getSentences({
  full_messages: summary,
  ...errors
}: NonNullable<RefusedRequestError['errors']>): string {
  return [summary ?? Object.values(errors)].flat(2).join('\n');
}
