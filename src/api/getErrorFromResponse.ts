import { withoutQuery } from '@/core/log';
import type { Translate } from '@/i18n/types';
import type { ApiErrorBody, ApiFailure, ApiResponse, FieldErrors } from './transport/types';

/** An error whose message is written for the user. The messages of all other errors are hidden. */
export class ShownError extends Error {
  constructor(
    message: string,
    override readonly cause?: unknown,
  ) {
    super(message);
  }
}

/** The server answered, but refused the request or failed. */
export class RefusedRequestError extends ShownError {
  constructor(
    message: string,
    readonly status: number,
    /** The messages of single fields, by the server's names of the fields. */
    readonly errors?: FieldErrors,
  ) {
    super(message);
  }
}

/**
 * Whether the server has refused the request, and so has not carried it out. After an error of the server itself (5xx),
 * the request may have been carried out.
 */
export function isRefusal(error: unknown): error is RefusedRequestError {
  return error instanceof RefusedRequestError && error.status < 500;
}

/**
 * Whether the server would refuse the same request again. After "too many requests" (429), the server may accept the
 * request later.
 */
export function isLastWord(error: unknown): boolean {
  return isRefusal(error) && error.status !== 429;
}

/** Key of the generic error text in the namespace "commons". */
export const defaultErrorKey = 'anErrorOccurred';

/** The message if there is no translate function. */
const defaultMessage = 'An error occurred';

/** Returns the error to throw for a refused request, with the message to show. */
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

/** Returns the error for a response that reports a failure in its body, although its status is a success. */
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
  // Screens would take an empty message for no error: use the generic one.
  if (typeof error === 'string' && error) return error;
  if (Array.isArray(errors) && typeof errors[0] === 'string') return errors[0];

  return translate?.(defaultErrorKey, { ns: 'commons' }) || defaultMessage;
}

/**
 * Returns the message to show. The generic French text replaces messages that are not written for the user: those of
 * the platform, of a 404, and of a server in trouble, such as "Internal Server Error".
 */
export function getErrorMessage(error: Error, t: Translate): string {
  const { errors, status = 0 } = error as Partial<RefusedRequestError>;
  const isReadable =
    error instanceof ShownError && status !== 404 && status < 500 && error.message !== defaultMessage;
  return (
    (errors && getSentences(errors)) || (isReadable && error.message) || t(defaultErrorKey, { ns: 'commons' })
  );
}

/** Joins the messages of single fields, for screens that do not have these fields. */
function getSentences({
  full_messages: summary,
  ...errors
}: NonNullable<RefusedRequestError['errors']>): string {
  return [summary ?? Object.values(errors)].flat(2).join('\n');
}
