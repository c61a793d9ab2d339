import type { User } from '@/api/records/user';
import { DEFAULT_PHONE_FIELD_VALUE } from '@/forms/phone/phoneFieldValue';
import { readTypedPhoneNumber } from '@/forms/phone/readTypedPhoneNumber';
import { completeByDefaults } from '@/forms/wizard/stepValues';
import { useState } from 'react';
import { getContactStepDefaultValues } from './contact/contactStepData';
import type { RegisterStepsValues } from './registerSteps';
import { hasOtherRole } from './roles/getRolesOfSteps';
import { CustomerOrProKinds, SenderOrRiderKinds } from './roles/roleStepsData';

interface Registration {
  userId: number | undefined;
  /** Changes when another user signs in. As a React `key`, it resets the wizard. */
  key: number;
  stepsValues: RegisterStepsValues;
}

/**
 * The saved values of the steps. They stay when the visitor's own account is created or changes. If another user signs
 * in during the registration, that account's values replace them.
 */
export function useRegisterStepsValues(currentUser: User | null) {
  const [registration, setRegistration] = useState<Registration>(() => ({
    userId: currentUser?.id,
    key: 0,
    stepsValues: getDefaultRegisterStepsValues(currentUser),
  }));
  const { userId, key, stepsValues } = registration;

  if (currentUser && currentUser.id !== userId) {
    const toldByAccount = getDefaultRegisterStepsValues(currentUser);
    const { senderOrRider, customerOrPro } = toldByAccount;
    setRegistration(
      isOwnAccount(currentUser, stepsValues)
        ? {
            ...registration,
            userId: currentUser.id,
            // If the account was created elsewhere, it prefills steps that have no answer yet.
            stepsValues: {
              ...completeByDefaults(withoutPasswords(stepsValues), toldByAccount),
              ...(hasOtherRole(currentUser, stepsValues) && { senderOrRider, customerOrPro }),
            },
          }
        : { userId: currentUser.id, key: key + 1, stepsValues: toldByAccount },
    );
  }

  const setStepsValues = (change: (newest: RegisterStepsValues) => RegisterStepsValues) =>
    setRegistration((newest) => ({ ...newest, stepsValues: change(newest.stepsValues) }));

  return { key, stepsValues, setStepsValues };
}

/** Whether the user's e-mail address is the one typed in the first step. */
function isOwnAccount(user: User, { email }: RegisterStepsValues): boolean {
  return email?.email.trim().toLowerCase() === user.email.toLowerCase();
}

/** Passwords are not kept once the account exists. */
function withoutPasswords({ informations, ...others }: RegisterStepsValues): RegisterStepsValues {
  if (!informations) return others;
  return { ...others, informations: { ...informations, password: '', passwordConfirmation: '' } };
}

/** Prefills the steps from an existing account. */
function getDefaultRegisterStepsValues(user: User | null): RegisterStepsValues {
  if (!user) return {};
  const { company } = user;

  return {
    email: {
      email: user.email,
      acceptCgu: Boolean(user.accepted_cgu_version),
      notificationNewsletter: user.notification_newsletter,
    },
    senderOrRider: { kind: getSenderOrRiderKind(user) },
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
    // Prefill the phone number if the registration was interrupted before the code for it was entered.
    ...(user.phone && { contact: { ...getContactStepDefaultValues(), phone: readPhone(user.phone) } }),
  };
}

/**
 * Returns whether the account sends or carries. Undefined after a sign-in with another service, which does not ask for
 * it.
 */
function getSenderOrRiderKind({ role, customer_role }: User) {
  if (role === 'customer') return customer_role ?? undefined;
  return role === 'company_owner' ? SenderOrRiderKinds.Rider : SenderOrRiderKinds.Sender;
}

function readPhone(text: string) {
  return readTypedPhoneNumber({ text, previousText: '', previousValue: DEFAULT_PHONE_FIELD_VALUE });
}
