import type { TransactionPeriodFilter } from './filters';
import { getDatesFromPeriod } from './getDatesFromPeriod';

afterEach(() => jest.useRealTimers());

/** Reads the text as local time. */
const local = (text: string) => new Date(text).toISOString();

test.each<[TransactionPeriodFilter | undefined, now: string, start?: string, end?: string]>([
  ['Last30Days', '2027-03-15T10:30:00', '2027-02-13T00:00:00'],
  ['CurrentMonth', '2027-03-15T10:30:00', '2027-03-01T00:00:00'],
  ['LastMonth', '2027-03-31T10:30:00', '2027-02-01T00:00:00', '2027-02-28T23:59:59.999'],
  ['LastMonth', '2027-01-01T00:00:00', '2026-12-01T00:00:00', '2026-12-31T23:59:59.999'],
  ['Last2Months', '2027-05-31T10:30:00', '2027-03-31T00:00:00'],
  ['Last2Months', '2027-04-30T10:30:00', '2027-02-28T00:00:00'],
  ['CurrentYear', '2028-02-29T10:30:00', '2028-01-01T00:00:00'],
  ['LastYear', '2028-02-29T10:30:00', '2027-01-01T00:00:00', '2027-12-31T23:59:59.999'],
  ['All', '2027-03-15T10:30:00'],
  [undefined, '2027-03-15T10:30:00'],
])('the period %s on %s', (period, now, start = '', end = now) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getDatesFromPeriod(period)).toEqual(start ? { start: local(start), end: local(end) } : {});
});
