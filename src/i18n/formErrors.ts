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

let installation: Promise<void> | undefined;

async function install() {
  const { config } = await import('zod');
  // For what the map leaves out, the library's own messages are English.
  config({ customError: customErrorMap, localeError: () => getTranslate('form')('invalidFormat') });
}

/** Forms wait for this before they run a schema. Where the library could not be loaded, the next call tries again. */
export function installFormErrors(): Promise<void> {
  installation ??= install().catch((error: unknown) => {
    installation = undefined;
    throw error;
  });
  return installation;
}
