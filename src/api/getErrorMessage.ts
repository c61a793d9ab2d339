import type { Translate } from '@/i18n/types';
import { defaultErrorKey } from './getErrorFromResponse';

/** What to tell the user. A lost connection or a broken answer comes in the platform's own words, which say nothing to them. */
export function getErrorMessage(error: Error, t: Translate): string {
  return error.name === 'Error' && error.message ? error.message : t(defaultErrorKey, { ns: 'commons' });
}
