import { getPhoneNumberValidationSchema } from '@/forms/phone/getPhoneNumberValidationSchema';
import type { PhoneFieldValue } from '@/forms/phone/phoneFieldValue';
import type { WithTranslation } from '@/i18n/types';
import { object, string } from 'yup';

export enum ContactStepSubStep {
  Phone = 'phone',
  VerifyCode = 'code',
  NotAvailable = 'notAvailable',
}

export interface ContactStepValues {
  phone?: PhoneFieldValue;
  /** The address of the account that uses the number already, as the server shows it. */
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
  object({
    subStep: string().required().oneOf(Object.values(ContactStepSubStep)),
    phone: getPhoneNumberValidationSchema({ required: true, t }),
    phoneBelongsTo: string(),
    code: string().when('subStep', {
      is: ContactStepSubStep.VerifyCode,
      then: (code) =>
        code.required(t('required')).length(CODE_LENGTH, t('lengthString', { count: CODE_LENGTH })),
    }),
  });
