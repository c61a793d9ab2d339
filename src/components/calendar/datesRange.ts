import { readDay, toDay } from '@/core/days';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';

/** Days as "yyyy-MM-dd", both empty after the range was cleared; null if none was ever chosen. */
export type DatesRange = { start: string; end: string } | null;

export function hasPassed(range: DatesRange | undefined): boolean {
  return range?.end ? range.end < toDay(new Date()) : false;
}

interface DaySelection {
  date?: string;
  range: DatesRange;
  setRange: (range: DatesRange) => void;
}

/**
 * The first tap chooses one day, the second extends it to a range, the third starts again. After a range that has
 * passed, the next tap starts again too.
 */
export function handleDatesRangeSelection({ date, range, setRange }: DaySelection): void {
  if (!date) return;
  const isOneDay = range !== null && range.start !== '' && range.start === range.end && !hasPassed(range);

  if (!isOneDay) setRange({ start: date, end: date });
  else if (date < range.start) setRange({ start: date, end: range.start });
  else setRange({ start: range.start, end: date });
}

/** All days of a range, the earliest first. */
export function useCalendarSelectedDaysFromRange({ range }: { range: DatesRange }): string[] {
  if (!range?.start || !range.end) return [];
  const interval = { start: readDay(range.start), end: readDay(range.end) };
  const days = eachDayOfInterval(interval).map(toDay);
  return range.start > range.end ? days.reverse() : days;
}
