import { FORMATS } from '@/api/enumerations/objects';
import { createValue } from '@/forms/phone/readTypedPhoneNumber';
import {
  dateSchema,
  emailSchema,
  getNumberSchema,
  getPasswordValidationSchema,
  getPhoneNumberValidationSchema,
  textSchema,
} from '@/forms/schemas/rules';
import { getTranslate } from '@/i18n/translate';
import { z } from 'zod';

const t = getTranslate('form');

export const FIELDS_SCHEMA = z.object({
  firstName: textSchema,
  lastName: textSchema,
  email: emailSchema,
  password: getPasswordValidationSchema(t),
  birthDate: textSchema,
  phone: getPhoneNumberValidationSchema({ required: true, t }),
  address: textSchema,
  addressComplement: textSchema,
  postalCode: textSchema,
  city: textSchema,
  country: textSchema,
  nationality: textSchema,
  complementaryInfos: textSchema,
  quantity: getNumberSchema(),
  cardNumber: textSchema,
  iban: textSchema,
  slot: textSchema,
  date: dateSchema,
  gender: textSchema,
  format: z.enum(FORMATS),
  delay: getNumberSchema(),
  accepts: z.literal(true, t('mustBeChecked')),
  helps: z.boolean(),
  radius: getNumberSchema({ min: 20 }),
  pictures: z.array(z.unknown()).min(1),
});

export type FieldsValues = z.input<typeof FIELDS_SCHEMA>;

export const EMPTY_VALUES: Partial<FieldsValues> = { radius: 10, pictures: [] };

export const FILLED_VALUES: FieldsValues = {
  firstName: 'Camille',
  lastName: 'Martin',
  email: 'camille.martin@exemple.fr',
  password: 'Velmaro1!',
  birthDate: '1990-05-10',
  phone: createValue('0612345678', 'fr'),
  address: '12 rue des Lilas',
  addressComplement: 'Bâtiment A',
  postalCode: '01000',
  city: 'Bourg-en-Bresse',
  country: 'France',
  nationality: 'Belgium (België)',
  complementaryInfos: 'Interphone 12',
  quantity: 3,
  cardNumber: '4111 1111 1111 1111',
  iban: 'FR76 1111 1111 1111 1111 1111 111',
  slot: 'morning',
  date: new Date(2030, 0, 15),
  gender: 'F',
  format: 'm',
  delay: 15,
  accepts: true,
  helps: true,
  radius: 50,
  pictures: [],
};
