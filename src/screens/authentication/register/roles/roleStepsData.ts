import type { WithTranslation } from '@/i18n/types';
import { object, string } from 'yup';
import { CUSTOMER_OR_PRO_KINDS_VALUES, SENDER_OR_RIDER_KINDS_VALUES } from './kinds';

export const getSenderOrRiderStepDefaultValues = () => ({ kind: undefined });

export const getCustomerOrProStepDefaultValues = () => ({ kind: undefined });

export const getSenderOrRiderStepSchema = ({ t }: WithTranslation<'form'>) =>
  getKindSchema(t, SENDER_OR_RIDER_KINDS_VALUES);

export const getCustomerOrProStepSchema = ({ t }: WithTranslation<'form'>) =>
  getKindSchema(t, CUSTOMER_OR_PRO_KINDS_VALUES);

function getKindSchema(t: WithTranslation<'form'>['t'], kinds: string[]) {
  return object({
    kind: string()
      .oneOf(kinds, t('mustBeOneOf', { values: kinds.join(', ') }))
      .required(t('required')),
  });
}
