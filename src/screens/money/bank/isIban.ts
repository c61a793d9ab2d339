/** Length of an IBAN, by country. */
const LENGTHS: Partial<Record<string, number>> = {
  AD: 24,
  AT: 20,
  BE: 16,
  BG: 22,
  CH: 21,
  CZ: 24,
  DE: 22,
  DK: 18,
  EE: 20,
  ES: 24,
  FI: 18,
  FR: 27,
  GB: 22,
  GR: 27,
  HR: 21,
  IE: 22,
  IT: 27,
  LI: 21,
  LT: 20,
  LU: 20,
  LV: 21,
  MC: 27,
  NL: 18,
  NO: 15,
  PT: 25,
  RO: 24,
  SE: 24,
  SI: 19,
  SK: 24,
};

/** Whether an IBAN has the length of its country and correct check digits. */
export function isIban(text: string): boolean {
  const iban = normalise(text);
  if (!/^[A-Z]{2}\d{2}[A-Z\d]+$/.test(iban)) return false;
  const expectedLength = LENGTHS[iban.slice(0, 2)];
  return (expectedLength === undefined || iban.length === expectedLength) && getRemainder(iban) === 1;
}

export function isSameIban(first: string | null, second: string): boolean {
  return normalise(first ?? '') === normalise(second);
}

const normalise = (iban: string) => iban.replace(/\s/g, '').toUpperCase();

/** Moves the first four characters to the end, replaces A by 10, B by 11 and so on, and takes the number modulo 97. */
function getRemainder(iban: string): number {
  return [...iban.slice(4), ...iban.slice(0, 4)].reduce((remainder, character) => {
    const value = parseInt(character, 36);
    return (remainder * (value < 10 ? 10 : 100) + value) % 97;
  }, 0);
}
