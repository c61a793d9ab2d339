import { getTranslate } from '@/i18n/translate';
import { z } from 'zod';
import { DEFAULT_PHONE_FIELD_VALUE } from '../phone/phoneFieldValue';
import { createValue } from '../phone/readTypedPhoneNumber';
import {
  across,
  dateSchema,
  emailSchema,
  getNumberSchema,
  getPasswordValidationSchema,
  getPhoneNumberValidationSchema,
  optional,
  optionalTextSchema,
  textSchema,
  ungroupedTextSchema,
} from './rules';

const t = getTranslate('authentication');
const REQUIRED = 'Ce champ est requis';

/** The parsed value, or the first message. */
const read = (schema: z.ZodType, value: unknown) => {
  const { success, data, error } = schema.safeParse(value);
  return success ? data : `⚠ ${error.issues[0]?.message}`;
};

test.each([
  ['a text', textSchema],
  ['an e-mail address', emailSchema],
  ['a code', ungroupedTextSchema],
  ['a date', dateSchema],
  ['a number', getNumberSchema({ min: 1 })],
  ['a password', getPasswordValidationSchema(t)],
  ['a phone number', getPhoneNumberValidationSchema({ required: true, t })],
])('%s that is missing is reported in French, unless it is optional', (_name, schema) => {
  const empty = [null, undefined, ''];
  expect(empty.map((value) => read(schema, value))).toEqual(empty.map(() => `⚠ ${REQUIRED}`));
  expect(read(z.object({ field: schema }), {})).toBe(`⚠ ${REQUIRED}`);
  expect(empty.map((value) => read(optional(schema), value))).toEqual([null, undefined, null]);
  expect(read(z.object({ field: optional(schema) }), {})).toEqual({});
});

test.each<[z.ZodType, unknown, unknown]>([
  [textSchema, ' Camille ', 'Camille'],
  [textSchema, 3, '3'],
  [textSchema, true, '⚠ Format invalide'],
  [optionalTextSchema, '', ''],
  [optionalTextSchema, null, null],
  [ungroupedTextSchema, '939 265 ', '939265'],
  [emailSchema, 'camille@velmaro.fr ', 'camille@velmaro.fr'],
  [emailSchema, 'camille@velmaro', '⚠ Adresse e-mail invalide.'],
  [optional(emailSchema), 'camille', '⚠ Adresse e-mail invalide.'],
  [dateSchema, '2030-01-15T12:00:00.000Z', new Date('2030-01-15T12:00:00.000Z')],
  [dateSchema, 'demain', '⚠ Date non valide'],
  [getNumberSchema(), '1 250,5', 1250.5],
  [getNumberSchema(), 'douze', '⚠ Doit être un nombre'],
  [getNumberSchema({ min: 1, max: 1000 }), 0, '⚠ Ne peut pas être inférieur à 1'],
  [getNumberSchema({ min: 1, max: 1000 }), 1001, '⚠ Ne peut pas être supérieur à 1000'],
])('case %#: %p is parsed', (schema, value, result) => {
  expect(read(schema, value)).toEqual(result);
});

test.each([
  ['Aa1!', '⚠ Doit faire au moins 8 caractères'],
  ['abcdefgh', '⚠ Doit contenir au moins une lettre majuscule'],
  ['ABCDEFGH', '⚠ Doit contenir au moins une lettre minuscule'],
  ['Abcdefgh', '⚠ Doit contenir au moins un chiffre'],
  ['Abcdefg1', '⚠ Doit contenir au moins un caractère spécial'],
  ['Abcdef1é', 'Abcdef1é'],
  ['Velmaro1!', 'Velmaro1!'],
])('the password "%s" gives "%s"', (password, result) => {
  expect(read(getPasswordValidationSchema(t), password)).toBe(result);
});

const INVALID_PHONE = 'Numéro de téléphone non valide.';

test.each([
  [true, DEFAULT_PHONE_FIELD_VALUE, REQUIRED],
  [true, createValue('0612', 'fr'), INVALID_PHONE],
  [true, createValue('0612345678', 'fr'), undefined],
  [true, { ...createValue('0612345678', 'fr'), countryCode: 'be' }, INVALID_PHONE],
  [true, createValue('93150000', 'mc'), INVALID_PHONE],
  [false, { ...DEFAULT_PHONE_FIELD_VALUE, countryCode: 'be' }, undefined],
  [false, createValue('0612', 'fr'), INVALID_PHONE],
])('a phone (required: %s) of case %#', (required, phone, message) => {
  const schema = getPhoneNumberValidationSchema({ required, t });
  expect(schema.safeParse(phone).error?.issues[0]?.message).toBe(message);
});

test('a rule over several fields is checked although another field is invalid', () => {
  const schema = z
    .object({ name: textSchema, first: textSchema, second: textSchema })
    .refine(({ first, second }) => first === second, across('second', 'Pas pareil'));
  const { error } = schema.safeParse({ name: '', first: 'a', second: 'b' });
  expect(error?.issues.map(({ path, message }) => [path[0], message])).toEqual([
    ['name', REQUIRED],
    ['second', 'Pas pareil'],
  ]);
});
