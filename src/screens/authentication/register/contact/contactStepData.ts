import type { PhoneFieldValue } from '@/forms/phone/phoneFieldValue';
import {
  across,
  getPhoneNumberValidationSchema,
  optional,
  optionalTextSchema,
  ungroupedTextSchema,
} from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { z } from 'zod';

export const ContactStepSubStep = {
  Phone: 'phone',
  VerifyCode: 'code',
  NotAvailable: 'notAvailable',
} as const;
export type ContactStepSubStep = (typeof ContactStepSubStep)[keyof typeof ContactStepSubStep];

export interface ContactStepValues {
  phone?: PhoneFieldValue;
  /** E-mail address of the account that already uses the number, partly hidden by the server. */
  phoneBelongsTo: string;
  subStep: ContactStepSubStep;
  code: string;
}

const CODE_LENGTH = 6;

export const getContactStepDefaultValues = (): ContactStepValues => ({
  phoneBelongsTo: '',
  subStep: ContactStepSubStep.Phone,
  code: '',
});

export const getContactStepSchema = ({ t }: WithTranslation<'form'>) =>
  z
    .object({
      subStep: z.enum(ContactStepSubStep),
      phone: getPhoneNumberValidationSchema({ required: true, t }),
      phoneBelongsTo: optionalTextSchema,
      code: optional(ungroupedTextSchema),
    })
    .refine(
      ({ subStep, code }) => subStep !== ContactStepSubStep.VerifyCode || Boolean(code),
      across('code', t('required')),
    )
    .refine(
      ({ subStep, code }) => subStep !== ContactStepSubStep.VerifyCode || code?.length === CODE_LENGTH,
      across('code', t('lengthString', { count: CODE_LENGTH })),
    );
