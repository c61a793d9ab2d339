import { config, type z } from 'zod';
import { getTranslate } from './translate';

/** French messages for the rules of a schema that have no message of their own. */
const customErrorMap: z.core.$ZodErrorMap = (issue) => {
  const t = getTranslate('form');
  const { input } = issue;
  if (input === undefined || input === null || input === '') return t('required');
  switch (issue.code) {
    case 'invalid_type':
      if (issue.expected === 'number') return t('mustBeNumber');
      return issue.expected === 'date' ? t('invalidDate') : undefined;
    case 'too_small':
      if (issue.origin === 'string') return t('minString', { min: Number(issue.minimum) });
      if (issue.origin === 'array') return t('minSelection');
      return issue.origin === 'number' ? t('minNumber', { min: Number(issue.minimum) }) : undefined;
    case 'too_big':
      return issue.origin === 'number' ? t('maxNumber', { max: Number(issue.maximum) }) : undefined;
    case 'invalid_format':
      return issue.format === 'email' ? t('invalidEmail') : undefined;
    case 'invalid_value':
      return t('mustBeOneOf', { values: issue.values.join(', ') });
    default:
      return undefined;
  }
};

/** Without `localeError`, issues that `customErrorMap` does not cover would have English messages. */
export const FORM_ERRORS = {
  customError: customErrorMap,
  localeError: () => getTranslate('form')('invalidFormat'),
};

config(FORM_ERRORS);
