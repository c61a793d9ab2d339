import { getFrenchEndOfDay, readDay, toDay, toMiddleOfDay, writeDay } from './days';

test.each([
  ['2026-01-04', '2026-01-04'],
  ['2026-01-04T00:00:00+01:00', '2026-01-04'],
  ['2026-07-12T23:59:59+02:00', '2026-07-12'],
  // Midnight in France, written in UTC.
  ['2026-01-03T23:00:00.000Z', '2026-01-04'],
  ['2026-07-11T22:00:00.000Z', '2026-07-12'],
  ['2026-07-12T21:59:59Z', '2026-07-12'],
])('the text %s is the day %s', (text, day) => {
  expect([toDay(text), toDay(readDay(text))]).toEqual([day, day]);
});

test('a text without a day gives an invalid date', () => {
  expect(['demain', 'Z', ''].map((text) => readDay(text).getTime())).toEqual([NaN, NaN, NaN]);
});

test('a day that is picked at any hour is sent as that day', () => {
  for (const hour of [0, 1, 12, 23]) {
    const date = new Date(2026, 0, 8, hour, 30);
    expect(writeDay(date)).toBe('2026-01-08T12:00:00.000Z');
    expect(toMiddleOfDay(date).toISOString()).toMatch(/^2026-01-08/);
  }
});

test.each([
  ['2026-03-28', '2026-03-28T22:59:59Z'],
  ['2026-03-29', '2026-03-29T21:59:59Z'],
  ['2026-10-24', '2026-10-24T21:59:59Z'],
  ['2026-10-25', '2026-10-25T22:59:59Z'],
])('in France the day %s ends at %s', (day, end) => {
  expect(getFrenchEndOfDay(day)).toEqual(new Date(end));
});
