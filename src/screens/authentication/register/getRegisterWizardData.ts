import type { WizardData } from '@/forms/wizard/types';
import { ContactStep } from './contact/ContactStep';
import { getContactStepDefaultValues, getContactStepSchema } from './contact/contactStepData';
import { EmailStep } from './email/EmailStep';
import { getEmailStepDefaultValues, getEmailStepSchema } from './email/emailStepData';
import { InformationsStep } from './informations/InformationsStep';
import {
  getInformationsStepDefaultValues,
  getInformationsStepSchema,
} from './informations/informationsStepData';
import { RegisterSteps } from './registerSteps';
import {
  getCustomerOrProStepDefaultValues,
  getCustomerOrProStepSchema,
  getSenderOrRiderStepDefaultValues,
  getSenderOrRiderStepSchema,
  type RegisteredRole,
} from './roles/roleStepsData';
import { CustomerOrProStep, SenderOrRiderStep } from './roles/RoleSteps';

export function getRegisterWizardData(isSignedIn: boolean, role: RegisteredRole) {
  return {
    [RegisterSteps.Email]: {
      component: EmailStep,
      getValidationSchema: getEmailStepSchema,
      getDefaultValues: getEmailStepDefaultValues,
    },
    [RegisterSteps.SenderOrRider]: {
      component: SenderOrRiderStep,
      getValidationSchema: () => getSenderOrRiderStepSchema({ isSignedIn }),
      getDefaultValues: getSenderOrRiderStepDefaultValues,
    },
    [RegisterSteps.CustomerOrPro]: {
      component: CustomerOrProStep,
      getValidationSchema: getCustomerOrProStepSchema,
      getDefaultValues: getCustomerOrProStepDefaultValues,
    },
    [RegisterSteps.Informations]: {
      component: InformationsStep,
      getValidationSchema: ({ t }) => getInformationsStepSchema({ t, isSignedIn, role }),
      getDefaultValues: getInformationsStepDefaultValues,
    },
    [RegisterSteps.Contact]: {
      component: ContactStep,
      getValidationSchema: getContactStepSchema,
      getDefaultValues: getContactStepDefaultValues,
    },
  } satisfies WizardData;
}
