import { parsePhoneNumberFromString, validatePhoneNumberLength } from 'libphonenumber-js/max';
import { findCountry } from '../countriesData';
import type { PhoneFieldValue } from './phoneFieldValue';
import { getFormattedPhoneNumber, getRegion } from './phoneNumbers';

const INTERNATIONAL_PREFIX = /^(\+|00)/;

interface TypedPhoneNumber {
  /** The new text of the input, with the blanks between its groups. */
  text: string;
  /** The text of the input before the change. */
  previousText: string;
  previousValue: Pick<PhoneFieldValue, 'countryCode' | 'localNumber'>;
}

/**
 * The value of a phone field after a key press or a paste. A complete international number also selects its country.
 */
export function readTypedPhoneNumber({
  text,
  previousText,
  previousValue,
}: TypedPhoneNumber): PhoneFieldValue {
  const { countryCode, localNumber: previousDigits } = previousValue;
  // Take only the text from the last "+": an international number pasted behind other digits replaces them.
  let digits = text.slice(Math.max(0, text.lastIndexOf('+'))).replace(/(?!^\+)\D/g, '');
  // Only a blank between two groups was deleted, and the mask would add it again: delete the digit before the blank.
  if (digits === previousDigits && text.length < previousText.length) {
    const place = countDigitsBeforeDeletion(text, previousText);
    digits = digits.slice(0, Math.max(0, place - 1)) + digits.slice(place);
  }

  return (
    readInternationalNumber(digits) ??
    createValue(cutToLongestNumber(digits, previousDigits.length, countryCode), countryCode)
  );
}

function countDigitsBeforeDeletion(text: string, previousText: string): number {
  const place = [...previousText].findIndex((character, index) => character !== text[index]);
  return previousText.slice(0, place).replace(/\D/g, '').length;
}

export function createValue(localNumber: string, countryCode: string): PhoneFieldValue {
  return { countryCode, localNumber, value: getFormattedPhoneNumber(localNumber, countryCode) };
}

function readInternationalNumber(digits: string): PhoneFieldValue | undefined {
  if (!INTERNATIONAL_PREFIX.test(digits)) return undefined;
  const phoneNumber = parsePhoneNumberFromString(digits.replace(INTERNATIONAL_PREFIX, '+'));
  const countryCode = phoneNumber?.country?.toLowerCase();
  if (!phoneNumber?.isValid() || !countryCode || !findCountry(countryCode)) return undefined;
  return createValue(phoneNumber.formatNational().replace(/\D/g, ''), countryCode);
}

/** Refuses digits beyond the longest number of the country, but keeps digits that were there before. */
function cutToLongestNumber(digits: string, previousLength: number, countryCode: string): string {
  const isTooLong = validatePhoneNumberLength(digits, getRegion(countryCode)) === 'TOO_LONG';
  return isTooLong && digits.length > previousLength
    ? cutToLongestNumber(digits.slice(0, -1), previousLength, countryCode)
    : digits;
}
