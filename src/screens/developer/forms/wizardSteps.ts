import type { WizardData } from '@/forms/wizard/types';
import { object, string } from 'yup';
import { ContactStep } from './ContactStep';
import { MessageStep } from './MessageStep';
import { NameStep } from './NameStep';

export const WIZARD_STEPS: WizardData = {
  name: {
    component: NameStep,
    getValidationSchema: ({ t }) =>
      object({ firstname: string().required(t('required')), lastname: string().required(t('required')) }),
    getDefaultValues: () => ({ firstname: '', lastname: '' }),
  },
  contact: {
    component: ContactStep,
    getValidationSchema: ({ t }) =>
      object({ email: string().required(t('required')).email(t('invalidEmail')), phone: string() }),
    getDefaultValues: () => ({ email: '', phone: '' }),
  },
  message: {
    component: MessageStep,
    getValidationSchema: ({ t }) => object({ message: string().required(t('required')) }),
    getDefaultValues: () => ({ message: '' }),
  },
};
