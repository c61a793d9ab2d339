import { getBirthDateText, getBirthDateValue } from './birthDate';

test.each([
  ['10/05/1990', '1990-05-10'],
  ['29/02/2000', '2000-02-29'],
  ['31/02/2000', ''],
  ['31/04/1990', ''],
  ['10/13/1990', ''],
  ['00/00/0000', ''],
  ['1/5/1990', '1990-05-01'],
  ['10/05/199', ''],
  ['10/05/90', ''],
  ['10/05/0090', ''],
  ['', ''],
])('the typed text "%s" is the value "%s"', (text, value) => {
  expect(getBirthDateValue(text)).toBe(value);
});

test.each([
  ['1990-05-10', '10/05/1990'],
  ['1990-05-10T12:00:00.000Z', '10/05/1990'],
  ['1990-05-10T00:00:00+02:00', '10/05/1990'],
  [new Date(1990, 4, 10), '10/05/1990'],
  ['inconnue', 'inconnue'],
  [null, ''],
  [undefined, ''],
])('the value %s shows as "%s"', (value, text) => {
  expect(getBirthDateText(value)).toBe(text);
});
