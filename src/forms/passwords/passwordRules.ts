import type { Translate } from '@/i18n/types';

export const PASSWORD_MIN_LENGTH = 8;

interface PasswordRule {
  pattern: RegExp;
  message: string;
}

/** What every password must hold, in the order in which the user is told. */
export function getPasswordRules(t: Translate): PasswordRule[] {
  return [
    { pattern: /[A-Z]/, message: t('mustHaveUppercaseLetter', { ns: 'form' }) },
    { pattern: /[a-z]/, message: t('mustHaveLowercaseLetter', { ns: 'form' }) },
    { pattern: /[0-9]/, message: t('mustHaveNumber', { ns: 'form' }) },
    { pattern: /[^A-Za-z0-9]/, message: t('mustHaveSpecialCharacter', { ns: 'form' }) },
  ];
}

export function getTooShortMessage(t: Translate): string {
  return t('minString', { ns: 'form', min: PASSWORD_MIN_LENGTH });
}
