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

/** The library's name of a country. */
export function getRegion(countryCode: string): CountryCode {
  return countryCode.toUpperCase() as CountryCode;
}

/** In international format, or empty for what is no phone number. */
export function getFormattedPhoneNumber(localNumber: string, countryCode: string): string {
  try {
    return parsePhoneNumberWithError(localNumber, getRegion(countryCode)).formatInternational();
  } catch (error) {
    log('getFormattedPhoneNumber', 'Could not format PhoneNumber', error);
    return '';
  }
}

/** What a field holds for a stored number in international format; empty for what the field could not show. */
export function getPhoneNumberFromFormatted(value: string | null | undefined): PhoneFieldValue {
  const phoneNumber = parsePhoneNumberFromString(value ?? '');
  const countryCode = phoneNumber?.country?.toLowerCase();
  if (!value || !phoneNumber || !countryCode || !findCountry(countryCode)) return DEFAULT_PHONE_FIELD_VALUE;
  return { countryCode, localNumber: phoneNumber.formatNational().replace(/\D/g, ''), value };
}

/** Groups the digits as the country writes them, for as many as there are: its numbers differ in length. */
export function getPhoneNumberMask(countryCode: string) {
  return (digits = ''): MaskArray =>
    [...new AsYouType(getRegion(countryCode)).input(digits)].map((character) =>
      DIGIT.test(character) ? DIGIT : character,
    );
}

/** Whether the number is one of its country. */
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

/** Whether it surely is a landline, which gets no text messages: some countries do not tell. */
export function testIsPhoneNumberFixedLine({
  countryCode,
  value,
}: Pick<PhoneFieldValue, 'countryCode' | 'value'>): boolean {
  if (!countryCode || !value) return false;
  return parsePhoneNumberFromString(value, getRegion(countryCode))?.getType() === 'FIXED_LINE';
}
