import { emailSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { z } from 'zod';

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
  z.object({
    email: emailSchema,
    acceptCgu: z.literal(true, t('required')),
    notificationNewsletter: z.boolean(),
  });
