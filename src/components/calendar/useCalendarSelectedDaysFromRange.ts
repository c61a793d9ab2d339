import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { toCalendarDay, toDate } from './calendarDay';
import type { DatesRange } from './datesRange';

/** All days of a range, the earliest first. */
export function useCalendarSelectedDaysFromRange({ range }: { range: DatesRange }): string[] {
  if (!range?.start || !range.end) return [];
  const interval = { start: toDate(range.start), end: toDate(range.end) };
  const days = eachDayOfInterval(interval).map(toCalendarDay);
  return range.start > range.end ? days.reverse() : days;
}
