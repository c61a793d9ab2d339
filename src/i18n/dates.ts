import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { getDateFnsLocale } from './dateLocale';

/** Writes a date by the pattern that its text names; a date without a valid time is nothing. */
export function formatDate(date: Date, pattern: string): string {
  return isValid(date) ? format(date, pattern, { locale: getDateFnsLocale() }) : '';
}
