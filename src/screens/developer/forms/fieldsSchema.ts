import {
  dateSchema,
  emailSchema,
  getNumberSchema,
  getPasswordValidationSchema,
  getPhoneNumberValidationSchema,
  textSchema,
} from '@/forms/schemas/rules';
import { getTranslate } from '@/i18n/translate';
import type { FieldValues } from 'react-hook-form';
import { z } from 'zod';

const t = getTranslate('form');

export const FIELDS_SCHEMA: z.ZodType<FieldValues, FieldValues> = z.object({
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
  delay: getNumberSchema(),
  accepts: z.literal(true, t('mustBeChecked')),
  helps: z.boolean(),
  radius: getNumberSchema({ min: 20 }),
  pictures: z.array(z.unknown()).min(1),
});
