import type { z } from 'zod';
import { getTranslate } from './translate';

/** Messages for the rules of a schema that state none of their own. */
export const customErrorMap: z.core.$ZodErrorMap = (issue) => {
  const t = getTranslate('form');
  const { code, input } = issue;
  if (input === undefined) return t('required');
  if (code === 'invalid_type' && issue.expected === 'number') {
    return input === '' || input === null ? t('required') : t('mustBeNumber');
  }
  if (code === 'too_small' && input === '') return t('required');
  if (code === 'invalid_format' && issue.format === 'email') return t('invalidEmail');
  return undefined;
};

/** What to configure the schema library with; what the map leaves out would else be told in English. */
export const FORM_ERRORS = {
  customError: customErrorMap,
  localeError: () => getTranslate('form')('invalidFormat'),
};
