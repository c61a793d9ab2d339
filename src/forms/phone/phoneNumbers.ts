import { log } from '@/core/log';
import {
  AsYouType,
  type CountryCode,
  parsePhoneNumberFromString,
  parsePhoneNumberWithError,
} from 'libphonenumber-js/max';
import type { MaskArray } from 'react-native-mask-input';
import { findCountry } from '../countriesData';
import { DEFAULT_PHONE_FIELD_VALUE, type PhoneFieldValue } from './phoneFieldValue';

const DIGIT = /\d/;

/** Returns the country code as libphonenumber expects it. */
export function getRegion(countryCode: string): CountryCode {
  return countryCode.toUpperCase() as CountryCode;
}

/** The number in international format, or an empty text if it cannot be parsed. */
export function getFormattedPhoneNumber(localNumber: string, countryCode: string): string {
  try {
    return parsePhoneNumberWithError(localNumber, getRegion(countryCode)).formatInternational();
  } catch (error) {
    log('getFormattedPhoneNumber', 'Could not format PhoneNumber', error);
    return '';
  }
}

/**
 * Converts a stored number in international format to the value of a field. A number that the field cannot show gives
 * an empty value.
 */
export function getPhoneNumberFromFormatted(value: string | null | undefined): PhoneFieldValue {
  const phoneNumber = parsePhoneNumberFromString(value ?? '');
  const countryCode = phoneNumber?.country?.toLowerCase();
  if (!value || !phoneNumber || !countryCode || !findCountry(countryCode)) return DEFAULT_PHONE_FIELD_VALUE;
  return { countryCode, localNumber: phoneNumber.formatNational().replace(/\D/g, ''), value };
}

/**
 * Groups the digits in the national format. The mask depends on the digits typed so far, since numbers of one country
 * differ in length.
 */
export function getPhoneNumberMask(countryCode: string) {
  return (digits = ''): MaskArray =>
    [...new AsYouType(getRegion(countryCode)).input(digits)].map((character) =>
      DIGIT.test(character) ? DIGIT : character,
    );
}

/** Whether the number is valid in its country. */
export function testIsValidPhoneNumber({
  countryCode,
  value,
}: Pick<PhoneFieldValue, 'countryCode' | 'value'>): boolean {
  if (!countryCode || !value) return false;
  try {
    const phoneNumber = parsePhoneNumberWithError(value, getRegion(countryCode));
    return phoneNumber.isValid() && phoneNumber.country === getRegion(countryCode);
  } catch {
    return false;
  }
}

/**
 * Whether the number is certainly a landline, which gets no text messages. In some countries, landlines and mobiles
 * cannot be told apart.
 */
export function testIsPhoneNumberFixedLine({
  countryCode,
  value,
}: Pick<PhoneFieldValue, 'countryCode' | 'value'>): boolean {
  if (!countryCode || !value) return false;
  return parsePhoneNumberFromString(value, getRegion(countryCode))?.getType() === 'FIXED_LINE';
}
