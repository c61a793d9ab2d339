import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfYear } from 'date-fns/endOfYear';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';
import type { TransactionPeriodFilter } from './filters';

/**
 * Returns the first and last instant of a period in the device's time zone, as ISO texts. A period without end lasts
 * until now.
 */
export function getDatesFromPeriod(period?: TransactionPeriodFilter): { start?: string; end?: string } {
  const now = new Date();
  const { start, end = now } = getPeriod(startOfDay(now), period);
  return start ? { start: start.toISOString(), end: end.toISOString() } : {};
}

function getPeriod(today: Date, period?: TransactionPeriodFilter): { start?: Date; end?: Date } {
  switch (period) {
    case 'Last30Days':
      return { start: subDays(today, 30) };
    case 'CurrentMonth':
      return { start: startOfMonth(today) };
    case 'LastMonth': {
      const lastMonth = subMonths(today, 1);
      return { start: startOfMonth(lastMonth), end: endOfMonth(lastMonth) };
    }
    case 'Last2Months':
      return { start: subMonths(today, 2) };
    case 'CurrentYear':
      return { start: startOfYear(today) };
    case 'LastYear': {
      const lastYear = subYears(today, 1);
      return { start: startOfYear(lastYear), end: endOfYear(lastYear) };
    }
    default:
      return {};
  }
}
