import type { WithTranslation } from '@/i18n/types';
import { boolean, object, string } from 'yup';

export interface EmailStepValues {
  email: string;
  acceptCgu: boolean;
  notificationNewsletter: boolean;
}

export const getEmailStepDefaultValues = (): EmailStepValues => ({
  email: '',
  acceptCgu: false,
  notificationNewsletter: false,
});

export const getEmailStepSchema = ({ t }: WithTranslation<'form'>) =>
  object({
    email: string().trim().required(t('required')).email(t('invalidEmail')),
    acceptCgu: boolean().required(t('required')).isTrue(t('required')),
    notificationNewsletter: boolean(),
  });
