import type { User, UserChanges } from '@/api/records/user';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import { optionalTextSchema, textSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { z } from 'zod';
import { isIban } from './isIban';

export const bankDetailsFormValidationSchema = z.object({
  name: textSchema,
  iban: textSchema,
  address: textSchema,
  complement: optionalTextSchema,
  postalCode: textSchema,
  city: textSchema,
});

/** The IBAN is not validated once the server has one, because the user cannot change it any more. */
export function getBankDetailsSchema({ isLocked, t }: { isLocked: boolean } & WithTranslation) {
  if (isLocked) return bankDetailsFormValidationSchema;
  return bankDetailsFormValidationSchema.extend({
    iban: textSchema.refine(isIban, t('invalidIban', { ns: 'form' })),
  });
}

export type BankDetails = z.output<typeof bankDetailsFormValidationSchema>;

/** Maps the server's field names in a refusal to those of the form. */
export const transformEditUserErrorsToBankDetailsKeys = getApiErrorsKeysToStepKeysTransformer({
  bank_account_owner: 'name',
  bank_account_number: 'iban',
  address1: 'address',
  address2: 'complement',
  postal_code: 'postalCode',
  city: 'city',
});

export function getBankDetailsFormDefaultValues(user: User | null) {
  return {
    name: user?.bank_account_owner ?? '',
    iban: user?.bank_account_number ?? '',
    address: user?.address1 ?? '',
    complement: user?.address2 ?? '',
    postalCode: user?.postal_code ?? '',
    city: user?.city ?? '',
  };
}

/** The fields that cannot be changed: account holder and IBAN can be entered only once. */
export function getLockedBankDetails({
  bank_account_number: iban,
  bank_account_owner: name,
}: User): ('iban' | 'name')[] {
  if (!iban) return [];
  return name ? ['iban', 'name'] : ['iban'];
}

export function transformBankDetailsStepsValuesToUser({
  name,
  iban,
  address,
  complement,
  postalCode,
  city,
}: BankDetails): UserChanges {
  return {
    bank_account_owner: name,
    bank_account_number: iban,
    address1: address,
    address2: complement ?? '',
    postal_code: postalCode,
    city,
  };
}
