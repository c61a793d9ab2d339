import type { DatesRange } from './datesRange';

interface DaySelection {
  date?: string;
  range: DatesRange;
  setRange: (range: DatesRange) => void;
}

/** The first tap picks one day, the second makes it a range, the third starts again. */
export function handleDatesRangeSelection({ date, range, setRange }: DaySelection): void {
  if (!date) return;
  const isOneDay = range !== null && range.start !== '' && range.start === range.end;

  if (!isOneDay) setRange({ start: date, end: date });
  else if (date < range.start) setRange({ start: date, end: range.start });
  else setRange({ start: range.start, end: date });
}
