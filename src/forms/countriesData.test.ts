import { COUNTRIES_CODES, getCountryCodeFromName, getCountryNameFromCode } from './countriesData';

test('every country finds back from its name to its code, small or capital', () => {
  for (const code of COUNTRIES_CODES) {
    expect(getCountryCodeFromName(getCountryNameFromCode(code.toUpperCase()))).toBe(code);
  }
  expect(getCountryNameFromCode('BE')).toBe('Belgium (België)');
});

test.each(['MC', ''])('"%s", which the table lacks, survives being loaded and sent', (code) => {
  expect(getCountryCodeFromName(getCountryNameFromCode(code))).toBe(code);
});
