import type { User } from '@/api/records/user';
import { DEFAULT_PHONE_FIELD_VALUE } from '@/forms/phone/phoneFieldValue';
import { readTypedPhoneNumber } from '@/forms/phone/readTypedPhoneNumber';
import { getContactStepDefaultValues } from './contact/contactStepData';
import type { RegisterStepsValues } from './registerSteps';
import { CustomerOrProKinds, SenderOrRiderKinds } from './roles/kinds';

/** What an account that exists has already told. */
export function getDefaultRegisterStepsValues(user: User | null): RegisterStepsValues {
  if (!user) return {};
  const isRider = user.role === 'company_owner' || user.customer_role === 'rider';
  const { company } = user;

  return {
    email: {
      email: user.email,
      acceptCgu: Boolean(user.accepted_cgu_version),
      notificationNewsletter: user.notification_newsletter,
    },
    senderOrRider: { kind: isRider ? SenderOrRiderKinds.Rider : SenderOrRiderKinds.Sender },
    customerOrPro: {
      kind: user.role === 'customer' ? CustomerOrProKinds.Customer : CustomerOrProKinds.Pro,
    },
    informations: {
      gender: user.gender ?? undefined,
      firstname: user.firstname,
      lastname: user.lastname,
      birthdate: user.birthdate,
      referredByCode: '',
      password: '',
      passwordConfirmation: '',
      businessName: user.business_name ?? undefined,
      companyLegalStatus: company?.legal_status ?? undefined,
      companySiret: company?.siret ?? undefined,
      companyAddress1: company?.address1 ?? undefined,
      companyAddress2: company?.address2 ?? undefined,
      companyPostalCode: company?.postal_code ?? undefined,
      companyCity: company?.city ?? undefined,
    },
    // Typed before the registration was interrupted; its code was not.
    ...(user.phone && { contact: { ...getContactStepDefaultValues(), phone: readPhone(user.phone) } }),
  };
}

function readPhone(text: string) {
  return readTypedPhoneNumber({ text, previousText: '', previousValue: DEFAULT_PHONE_FIELD_VALUE });
}
