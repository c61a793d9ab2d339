import type { Translate } from '@/i18n/types';
import { defaultErrorKey, defaultMessage } from './getErrorFromResponse';

/**
 * What to tell the user. A lost connection or a broken answer comes in the platform's own words, which say nothing to
 * them; a refusal read without translation comes in English.
 */
export function getErrorMessage({ name, message }: Error, t: Translate): string {
  return name === 'Error' && message && message !== defaultMessage
    ? message
    : t(defaultErrorKey, { ns: 'commons' });
}
