import '@/i18n/formErrors';
import type { Translate } from '@/i18n/types';
import { parseISO } from 'date-fns/parseISO';
import { z } from 'zod';
import { findCountry } from '../countriesData';
import type { PhoneFieldValue } from '../phone/phoneFieldValue';
import { testIsValidPhoneNumber } from '../phone/phoneNumbers';

/*
 * The rules that forms and wizards share. A field is empty when its value is null, undefined or a blank text. Rules
 * without a message of their own get a French one from `formErrors`.
 */

type Empty = null | undefined;

const isEmptyText = (value: unknown) => typeof value === 'string' && value.trim() === '';

/** Accepts an empty field, and converts a blank text to null. */
export function optional<Schema extends z.ZodType>(schema: Schema) {
  return z.preprocess(
    (value: z.input<Schema> | Empty) => (isEmptyText(value) ? null : value),
    schema.nullish(),
  );
}

/** Converts a number to a text, because some text fields hold numbers. */
const readText = <Value extends string | number | Empty>(value: Value) =>
  typeof value === 'number' ? String(value) : value;

export const textSchema = z.preprocess(readText<string | number>, z.string().trim().min(1));

/** A person's name, in any alphabet. */
export function getNameSchema(t: Translate) {
  return textSchema.refine((text) => !/\d/.test(text), t('mustHaveOnlyLetters', { ns: 'form' }));
}

export const optionalTextSchema = z.preprocess(
  readText<string | number | Empty>,
  z.string().trim().nullish(),
);

/** A code that may be typed in groups, such as "939 265". The blanks are removed. */
export const ungroupedTextSchema = textSchema.transform((text) => text.replace(/\s/g, ''));

export const emailSchema = z.string().trim().min(1).pipe(z.email());

/** A date. Accepts ISO texts as well, because values stored on the device hold dates as texts. */
export const dateSchema = z.preprocess(
  (value: Date | string) => (typeof value === 'string' && !isEmptyText(value) ? parseISO(value) : value),
  z.date(),
);

interface NumberLimits {
  min?: number;
  max?: number;
}

/** A number, or a text that can be read as a number. */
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

/** Reports every error at the phone field itself, not at a member of its value. */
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
 * Options for a `refine` over several fields, which reports its error at one of them. By default, zod skips such a
 * rule while another field is invalid, and the user would see its message only after the next press.
 */
export function across(path: string, message: string) {
  return { path: [path], message, when: ({ value }: { value: unknown }) => value != null };
}
