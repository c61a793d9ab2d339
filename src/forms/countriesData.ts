interface Country {
  /** The country's name in English, followed by its name in the language of the country where the two differ. */
  name: string;
  /** The calling code for phone numbers, without the leading "+". */
  dialCode: string;
  emoji: string;
}

/** The countries offered for phone numbers, addresses and nationalities, by their codes in lower case. */
export const COUNTRIES_DATA = {
  fr: { name: 'France', dialCode: '33', emoji: '🇫🇷' },
  be: { name: 'Belgium (België)', dialCode: '32', emoji: '🇧🇪' },
  ch: { name: 'Switzerland (Schweiz)', dialCode: '41', emoji: '🇨🇭' },
  es: { name: 'Spain (España)', dialCode: '34', emoji: '🇪🇸' },
  pt: { name: 'Portugal', dialCode: '351', emoji: '🇵🇹' },
  it: { name: 'Italy (Italia)', dialCode: '39', emoji: '🇮🇹' },
  de: { name: 'Germany (Deutschland)', dialCode: '49', emoji: '🇩🇪' },
  gb: { name: 'United Kingdom', dialCode: '44', emoji: '🇬🇧' },
  lu: { name: 'Luxembourg', dialCode: '352', emoji: '🇱🇺' },
  at: { name: 'Austria (Österreich)', dialCode: '43', emoji: '🇦🇹' },
  bg: { name: 'Bulgaria (България)', dialCode: '359', emoji: '🇧🇬' },
  hr: { name: 'Croatia (Hrvatska)', dialCode: '385', emoji: '🇭🇷' },
  cz: { name: 'Czech Republic (Česká republika)', dialCode: '420', emoji: '🇨🇿' },
  dk: { name: 'Denmark (Danmark)', dialCode: '45', emoji: '🇩🇰' },
  ee: { name: 'Estonia (Eesti)', dialCode: '372', emoji: '🇪🇪' },
  fi: { name: 'Finland (Suomi)', dialCode: '358', emoji: '🇫🇮' },
  gr: { name: 'Greece (Ελλάδα)', dialCode: '30', emoji: '🇬🇷' },
  hu: { name: 'Hungary (Magyarország)', dialCode: '36', emoji: '🇭🇺' },
  ie: { name: 'Ireland', dialCode: '353', emoji: '🇮🇪' },
  lv: { name: 'Latvia (Latvija)', dialCode: '371', emoji: '🇱🇻' },
  lt: { name: 'Lithuania (Lietuva)', dialCode: '370', emoji: '🇱🇹' },
  nl: { name: 'Netherlands (Nederland)', dialCode: '31', emoji: '🇳🇱' },
  pl: { name: 'Poland (Polska)', dialCode: '48', emoji: '🇵🇱' },
  ro: { name: 'Romania (România)', dialCode: '40', emoji: '🇷🇴' },
  sk: { name: 'Slovakia (Slovensko)', dialCode: '421', emoji: '🇸🇰' },
  si: { name: 'Slovenia (Slovenija)', dialCode: '386', emoji: '🇸🇮' },
  se: { name: 'Sweden (Sverige)', dialCode: '46', emoji: '🇸🇪' },
} as const satisfies Record<string, Country>;

type CountryCode = keyof typeof COUNTRIES_DATA;

/** The codes of all countries in the order in which lists show them, with France first. */
export const COUNTRIES_CODES = Object.keys(COUNTRIES_DATA) as CountryCode[];

export function findCountry(code: string): Country | undefined {
  return (COUNTRIES_DATA as Partial<Record<string, Country>>)[code.toLowerCase()];
}

/*
 * Country and nationality fields hold a country's name; the server expects its two-letter code. A country that is not
 * in the table passes unchanged in both directions, so that opening and saving a form keeps it.
 */

/** Returns the country's name for the server's code, which may be in upper or lower case. */
export function getCountryNameFromCode(code: string): string {
  return findCountry(code)?.name ?? code;
}

/** Returns the country's code in lower case for its name. */
export function getCountryCodeFromName(name: string): string {
  return COUNTRIES_CODES.find((code) => COUNTRIES_DATA[code].name === name) ?? name;
}
