import { readDay, toDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

export const BIRTH_DATE_FORMAT = 'dd/MM/yyyy';

const WHOLE_DATE = /^\d{1,2}\/\d{1,2}\/\d{4}$/;

/** Of people who are alive. */
const EARLIEST_YEAR = 1900;

/** What a form may hold at first: the day as a text, also with a time, or a date. */
export type BirthDateValue = string | Date | null | undefined;

/** The text to show for a value; what is no date shows as it is. */
export function getBirthDateText(value: BirthDateValue): string {
  if (!value) return '';
  const date = typeof value === 'string' ? readDay(value) : value;
  return formatDate(date, BIRTH_DATE_FORMAT) || String(value);
}

/** The value of a typed text: empty until it names a day of the calendar. */
export function getBirthDateValue(text: string): string {
  if (!WHOLE_DATE.test(text)) return '';
  const date = parse(text, BIRTH_DATE_FORMAT, new Date());
  return isValid(date) && date.getFullYear() >= EARLIEST_YEAR ? toDay(date) : '';
}
