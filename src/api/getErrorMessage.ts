import type { Translate } from '@/i18n/types';
import { defaultErrorKey, defaultMessage } from './getErrorFromResponse';
import { RefusedRequestError } from './RefusedRequestError';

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
