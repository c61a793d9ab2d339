import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { getDateFnsLocale } from './dateLocale';

/** Formats a date by a pattern of date-fns. An invalid date gives an empty text. */
export function formatDate(date: Date, pattern: string): string {
  return isValid(date) ? format(date, pattern, { locale: getDateFnsLocale() }) : '';
}
