import { format } from 'date-fns/format';

/*
 * A day without an hour is the one in the server's text, whatever the phone's time zone. As a `Date`, it is noon of
 * that day in local time, which is far enough from midnight to be the same day in France.
 */

const HOUR = 3_600_000;

/**
 * Returns a day like "2026-01-08" from a local date or from a text like "2026-01-08T00:00:00+01:00". A text in UTC,
 * which ends in "Z", is converted to French time first.
 */
export function toDay(day: Date | string): string {
  if (typeof day !== 'string') return format(day, 'yyyy-MM-dd');
  return (day.endsWith('Z') ? toFrenchText(new Date(day)) : day).slice(0, 'yyyy-MM-dd'.length);
}

export function readDay(text: string): Date {
  return new Date(`${toDay(text)}T12:00:00`);
}

/** Writes a day for those fields of the server that also contain a time. */
export function writeDay(date: Date): string {
  return `${toDay(date)}T12:00:00.000Z`;
}

export function toMiddleOfDay(date: Date): Date {
  return readDay(toDay(date));
}

/** The last second of a day ("2026-01-08") in France. */
export function getFrenchEndOfDay(day: string): Date {
  const end = new Date(`${day}T23:59:59Z`);
  return new Date(end.getTime() - getFrenchOffset(end));
}

function toFrenchText(moment: Date): string {
  const frenchClock = new Date(moment.getTime() + getFrenchOffset(moment));
  return Number.isNaN(frenchClock.getTime()) ? '' : frenchClock.toISOString();
}

/** The offset of French time from UTC: two hours from the last Sunday of March to the last one of October. */
function getFrenchOffset(moment: Date): number {
  const year = moment.getUTCFullYear();
  const isSummer = moment >= getLastSunday(year, 2) && moment < getLastSunday(year, 9);
  return (isSummer ? 2 : 1) * HOUR;
}

/** Returns the last Sunday of a month at 1:00 UTC, the time at which summer time begins or ends. */
function getLastSunday(year: number, month: number): Date {
  const day = new Date(Date.UTC(year, month + 1, 0, 1));
  day.setUTCDate(day.getUTCDate() - day.getUTCDay());
  return day;
}
