import type { Translate } from '@/i18n/types';
import { z } from 'zod';
import { getPasswordRules, getTooShortMessage, PASSWORD_MIN_LENGTH } from './passwordRules';

/** The rules of a new password for all other forms; the library's own messages say that one is missing. */
export function getPasswordValidationSchema(t: Translate) {
  const schema = z.string().min(1).min(PASSWORD_MIN_LENGTH, getTooShortMessage(t));
  return getPasswordRules(t).reduce(
    (stricter, { pattern, message }) => stricter.regex(pattern, message),
    schema,
  );
}
