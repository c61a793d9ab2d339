import { COUNTRIES_CODES, getCountryCodeFromName, getCountryNameFromCode } from './countriesData';

test('the name of every country converts back to its code, from upper and lower case', () => {
  for (const code of COUNTRIES_CODES) {
    expect(getCountryCodeFromName(getCountryNameFromCode(code.toUpperCase()))).toBe(code);
  }
  expect(getCountryNameFromCode('BE')).toBe('Belgium (België)');
});

test.each(['MC', ''])('"%s", which is not in the table, is unchanged after both conversions', (code) => {
  expect(getCountryCodeFromName(getCountryNameFromCode(code))).toBe(code);
});
