import '@/i18n/formErrors';
import type { Translate } from '@/i18n/types';
import { parseISO } from 'date-fns/parseISO';
import { z } from 'zod';
import { findCountry } from '../countriesData';
import type { PhoneFieldValue } from '../phone/phoneFieldValue';
import { testIsValidPhoneNumber } from '../phone/phoneNumbers';

/*
 * The rules that forms and wizards share. Fields are empty when they hold null, an empty text or nothing at all. A rule
 * that gives no message of its own speaks through `formErrors`, in French.
 */

type Empty = null | undefined;

const isEmptyText = (value: unknown) => typeof value === 'string' && value.trim() === '';

/** Lets a field be empty, which its form then holds as null. */
export function optional<Schema extends z.ZodType>(schema: Schema) {
  return z.preprocess(
    (value: z.input<Schema> | Empty) => (isEmptyText(value) ? null : value),
    schema.nullish(),
  );
}

/** Keyboards that complete words leave a blank behind them, and some fields hold numbers. */
const readText = <Value extends string | number | Empty>(value: Value) =>
  typeof value === 'number' ? String(value) : value;

export const textSchema = z.preprocess(readText<string | number>, z.string().trim().min(1));

/** Of a person, in any alphabet. */
export function getNameSchema(t: Translate) {
  return textSchema.refine((text) => !/\d/.test(text), t('mustHaveOnlyLetters', { ns: 'form' }));
}

export const optionalTextSchema = z.preprocess(
  readText<string | number | Empty>,
  z.string().trim().nullish(),
);

/** A number that people write in groups, such as a code: the blanks go. */
export const ungroupedTextSchema = textSchema.transform((text) => text.replace(/\s/g, ''));

export const emailSchema = z.string().trim().min(1).pipe(z.email());

/** Values that were kept on the device hold their dates as texts. */
export const dateSchema = z.preprocess(
  (value: Date | string) => (typeof value === 'string' && !isEmptyText(value) ? parseISO(value) : value),
  z.date(),
);

interface NumberLimits {
  min?: number;
  max?: number;
}

/** A number, or a text that reads as one. */
export function getNumberSchema({ min = -Infinity, max = Infinity }: NumberLimits = {}) {
  return z.preprocess(
    (value: number | string) => (typeof value === 'string' ? readNumber(value) : value),
    z.number().min(min).max(max),
  );
}

function readNumber(text: string): number | string {
  const number = Number(text.replace(/\s/g, '').replace(',', '.'));
  return isEmptyText(text) || Number.isNaN(number) ? text.trim() : number;
}

export function getPasswordValidationSchema(t: Translate) {
  return z
    .string()
    .min(1)
    .min(8)
    .regex(/[A-Z]/, t('mustHaveUppercaseLetter', { ns: 'form' }))
    .regex(/[a-z]/, t('mustHaveLowercaseLetter', { ns: 'form' }))
    .regex(/[0-9]/, t('mustHaveNumber', { ns: 'form' }))
    .regex(/[^A-Za-z0-9]/, t('mustHaveSpecialCharacter', { ns: 'form' }));
}

/** Each message belongs to the phone field as a whole. */
export function getPhoneNumberValidationSchema({ required, t }: { required: boolean; t: Translate }) {
  return z
    .custom<PhoneFieldValue | Empty>()
    .refine((phone) => testRequiredPhoneNumber(phone, required), t('required', { ns: 'form' }))
    .refine(
      (phone) => {
        if (!required && !phone?.localNumber) return true;
        return phone ? Boolean(findCountry(phone.countryCode)) && testIsValidPhoneNumber(phone) : false;
      },
      t('invalidPhoneNumber', { ns: 'form' }),
    );
}

function testRequiredPhoneNumber(phone: PhoneFieldValue | Empty, required: boolean): boolean {
  return !required || Boolean(phone?.countryCode && phone.value && phone.localNumber);
}

/**
 * A rule over several fields, told at one of them. It is checked while others are wrong as well, so that a form names
 * all its faults at once, but not where there are no fields at all.
 */
export function across(path: string, message: string) {
  return { path: [path], message, when: ({ value }: { value: unknown }) => value != null };
}
