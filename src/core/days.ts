import { format } from 'date-fns/format';

/*
 * A day without an hour is the one that stands in the server's text, wherever the phone is. As a date it is the middle of
 * that day here, which no clock between the phone and France turns into another day.
 */

const HOUR = 3_600_000;

/**
 * "2026-01-08", of a date here or of a text such as "2026-01-08T00:00:00+01:00". A text that ends in "Z" names a moment:
 * its day is that in France.
 */
export function toDay(day: Date | string): string {
  if (typeof day !== 'string') return format(day, 'yyyy-MM-dd');
  return (day.endsWith('Z') ? toFrenchText(new Date(day)) : day).slice(0, 'yyyy-MM-dd'.length);
}

export function readDay(text: string): Date {
  return new Date(`${toDay(text)}T12:00:00`);
}

/** The day as the server takes one where it wants a moment. */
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

/** How far clocks in France are ahead of Greenwich: two hours from the last Sunday of March to that of October. */
function getFrenchOffset(moment: Date): number {
  const year = moment.getUTCFullYear();
  const isSummer = moment >= getLastSunday(year, 2) && moment < getLastSunday(year, 9);
  return (isSummer ? 2 : 1) * HOUR;
}

/** At one o'clock in Greenwich, when clocks change. */
function getLastSunday(year: number, month: number): Date {
  const day = new Date(Date.UTC(year, month + 1, 0, 1));
  day.setUTCDate(day.getUTCDate() - day.getUTCDay());
  return day;
}
