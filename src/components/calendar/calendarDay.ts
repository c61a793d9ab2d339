import { toDay } from '@/core/days';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { getISODay } from 'date-fns/getISODay';
import { startOfMonth } from 'date-fns/startOfMonth';

const DAYS_IN_WEEK = 7;

export interface CalendarDay {
  /** "yyyy-MM-dd" */
  formattedDate: string;
  /** "5" */
  formattedDay: string;
  isDisabled: boolean;
}

/** The days of a month in rows from Monday to Sunday, with null for each day before the first. */
export function getMonthRows(month: Date, today: string): (CalendarDay | null)[][] {
  const firstDay = startOfMonth(month);
  const blanks = Array<null>(getISODay(firstDay) - 1).fill(null);
  const days = eachDayOfInterval({ start: firstDay, end: endOfMonth(month) }).map((date) => {
    const formattedDate = toDay(date);
    return { formattedDate, formattedDay: format(date, 'd'), isDisabled: formattedDate < today };
  });

  const cells = [...blanks, ...days];
  const rowsCount = Math.ceil(cells.length / DAYS_IN_WEEK);
  return Array.from({ length: rowsCount }, (_, row) =>
    cells.slice(row * DAYS_IN_WEEK, (row + 1) * DAYS_IN_WEEK),
  );
}
