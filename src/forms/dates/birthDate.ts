import { readDay, toDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

const BIRTH_DATE_FORMAT = 'dd/MM/yyyy';

const WHOLE_DATE = /^\d{1,2}\/\d{1,2}\/\d{4}$/;

/** The earliest year of birth that is accepted. Earlier ones are typing errors. */
const EARLIEST_YEAR = 1900;

/** A form may be prefilled with a `Date`, or with a text that begins with the day ("1990-05-10"). */
export type BirthDateValue = string | Date | null | undefined;

/** The text to show for a value. A text that is no date is shown as it is. */
export function getBirthDateText(value: BirthDateValue): string {
  if (!value) return '';
  const date = typeof value === 'string' ? readDay(value) : value;
  return formatDate(date, BIRTH_DATE_FORMAT) || String(value);
}

/** The value of a typed text, as "yyyy-MM-dd". Empty until the text is a valid date. */
export function getBirthDateValue(text: string): string {
  if (!WHOLE_DATE.test(text)) return '';
  const date = parse(text, BIRTH_DATE_FORMAT, new Date());
  return isValid(date) && date.getFullYear() >= EARLIEST_YEAR ? toDay(date) : '';
}
