import type { Locale } from 'date-fns';
import { fr } from 'date-fns/locale/fr';
import { DEFAULT_LANGUAGE, type Language } from './languages';

const DATE_FNS_LOCALES: Record<Language, Locale> = { fr };

/** Undefined for a language that the app does not support: date-fns then uses its own default. */
export function getDateFnsLocale(language: string = DEFAULT_LANGUAGE): Locale | undefined {
  return (DATE_FNS_LOCALES as Partial<Record<string, Locale>>)[language];
}
