import { COUNTRIES_CODES, COUNTRIES_DATA, findCountry } from './countriesData';

/*
 * Country and nationality fields hold a country's name; the server speaks of countries by their two-letter codes. What
 * the table lacks passes unchanged in both directions, so that a form that is only opened and sent loses nothing.
 */

/** What a field holds for the server's code, which comes in capital or small letters. */
export function getCountryNameFromCode(code: string): string {
  return findCountry(code)?.name ?? code;
}

/** The code in small letters. */
export function getCountryCodeFromName(name: string): string {
  return COUNTRIES_CODES.find((code) => COUNTRIES_DATA[code].name === name) ?? name;
}
