import type { Translate } from '@/i18n/types';
import { string, type StringSchema } from 'yup';
import { getPasswordRules, getTooShortMessage, PASSWORD_MIN_LENGTH } from './passwordRules';

/** The rules of a new password for the wizards, whose schemas are of this library. */
export function getWizardPasswordValidationSchema(t: Translate) {
  const schema = string()
    .required(t('required', { ns: 'form' }))
    .min(PASSWORD_MIN_LENGTH, getTooShortMessage(t));
  return getPasswordRules(t).reduce<StringSchema<string>>(
    (stricter, { pattern, message }) => stricter.matches(pattern, message),
    schema,
  );
}
