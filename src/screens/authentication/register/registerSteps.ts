import type { ContactStepValues } from './contact/contactStepData';
import type { EmailStepValues } from './email/emailStepData';
import type { InformationsStepValues } from './informations/informationsStepData';
import type { CustomerOrProKinds, SenderOrRiderKinds } from './roles/roleStepsData';

/** The steps in the order of the wizard. */
export const RegisterSteps = {
  Email: 'email',
  SenderOrRider: 'senderOrRider',
  CustomerOrPro: 'customerOrPro',
  Informations: 'informations',
  Contact: 'contact',
} as const;
export type RegisterSteps = (typeof RegisterSteps)[keyof typeof RegisterSteps];

/** Values of the steps that were filled in so far. */
export type RegisterStepsValues = Partial<{
  email: EmailStepValues;
  senderOrRider: { kind?: SenderOrRiderKinds };
  customerOrPro: { kind?: CustomerOrProKinds };
  informations: InformationsStepValues;
  contact: ContactStepValues;
}>;
