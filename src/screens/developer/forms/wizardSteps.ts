import { emailSchema, optionalTextSchema, textSchema } from '@/forms/schemas/rules';
import type { WizardData } from '@/forms/wizard/types';
import { z } from 'zod';
import { ContactStep } from './ContactStep';
import { MessageStep } from './MessageStep';
import { NameStep } from './NameStep';

export const WIZARD_STEPS: WizardData = {
  name: {
    component: NameStep,
    getValidationSchema: () => z.object({ firstname: textSchema, lastname: textSchema }),
    getDefaultValues: () => ({ firstname: '', lastname: '' }),
  },
  contact: {
    component: ContactStep,
    getValidationSchema: () => z.object({ email: emailSchema, phone: optionalTextSchema }),
    getDefaultValues: () => ({ email: '', phone: '' }),
  },
  message: {
    component: MessageStep,
    getValidationSchema: () => z.object({ message: textSchema }),
    getDefaultValues: () => ({ message: '' }),
  },
};
