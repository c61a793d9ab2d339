import type { Translate } from '@/i18n/types';
import { object, string } from 'yup';
import { findCountry } from '../countries/countriesData';
import type { PhoneFieldValue } from './phoneFieldValue';
import { testIsValidPhoneNumber } from './phoneNumbers';

type GivenPhone = Partial<Record<keyof PhoneFieldValue, string | null>> | null | undefined;

export function testRequiredPhoneNumber(phone: GivenPhone, required: boolean): boolean {
  return !required || Boolean(phone?.countryCode && phone.value && phone.localNumber);
}

/** The rules of a phone field; each message belongs to the field as a whole. */
export function getPhoneNumberValidationSchema({ required, t }: { required: boolean; t: Translate }) {
  return object({ countryCode: string(), value: string(), localNumber: string() })
    .nullable()
    .test('is-required-phone', t('required', { ns: 'form' }), (phone) =>
      testRequiredPhoneNumber(phone, required),
    )
    .test('is-valid-phone', t('invalidPhoneNumber', { ns: 'form' }), (phone) => {
      const { countryCode = '', value = '', localNumber } = phone ?? {};
      if (!required && !localNumber) return true;
      return findCountry(countryCode) !== undefined && testIsValidPhoneNumber({ countryCode, value });
    });
}
