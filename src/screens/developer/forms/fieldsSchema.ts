import { getWizardPasswordValidationSchema } from '@/forms/passwords/getWizardPasswordValidationSchema';
import { getPhoneNumberValidationSchema } from '@/forms/phone/getPhoneNumberValidationSchema';
import { getTranslate } from '@/i18n/translate';
import { type AnyObject, array, boolean, date, mixed, number, object, type ObjectSchema, string } from 'yup';

const t = getTranslate('form');
const required = t('required');
const text = () => string().required(required);

export const FIELDS_SCHEMA: ObjectSchema<AnyObject> = object({
  firstName: text(),
  lastName: text(),
  email: text().email(t('invalidEmail')),
  password: getWizardPasswordValidationSchema(t),
  birthDate: text(),
  phone: getPhoneNumberValidationSchema({ required: true, t }),
  address: text(),
  addressComplement: text(),
  postalCode: text(),
  city: text(),
  country: text(),
  nationality: text(),
  complementaryInfos: text(),
  quantity: number().required(required),
  cardNumber: text(),
  iban: text(),
  slot: text(),
  date: date().required(required),
  gender: text(),
  delay: number().required(required),
  accepts: boolean().oneOf([true], t('mustBeChecked')).required(t('mustBeChecked')),
  helps: boolean().required(required),
  radius: number().min(20, t('minNumber', { min: 20 })),
  pictures: array().of(mixed()).min(1, t('minSelection')),
});
