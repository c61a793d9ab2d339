import type { User } from '@/api/records/user';
import { applicationStore } from '@/core/applicationStore';
import { DEFAULT_PHONE_FIELD_VALUE } from '@/forms/phone/phoneFieldValue';
import { readTypedPhoneNumber } from '@/forms/phone/readTypedPhoneNumber';
import { completeByDefaults } from '@/forms/wizard/stepValues';
import { useEffect, useState } from 'react';
import { getContactStepDefaultValues } from './contact/contactStepData';
import type { RegisterStepsValues } from './registerSteps';
import { hasOtherRole } from './roles/getRolesOfSteps';
import { CustomerOrProKinds, SenderOrRiderKinds } from './roles/roleStepsData';

interface Registration {
  userId: number | undefined;
  /** Counts the users who have replaced an earlier one. As a React `key`, it resets the wizard. */
  key: number;
  stepsValues: RegisterStepsValues;
}

/** The saved values of the steps, which follow the signed-in user and survive a restart of the app. */
export function useRegisterStepsValues(currentUser: User | null) {
  const [registration, setRegistration] = useState(() => resumeRegistration(currentUser));
  const continued = continueRegistration(registration, currentUser);
  if (continued !== registration) setRegistration(continued);
  useEffect(
    () => applicationStore.getState().setRegistration(withoutPasswords(continued.stepsValues)),
    [continued.stepsValues],
  );

  const setStepsValues = (change: (newest: RegisterStepsValues) => RegisterStepsValues) =>
    setRegistration((newest) => ({ ...newest, stepsValues: change(newest.stepsValues) }));

  return { key: continued.key, stepsValues: continued.stepsValues, setStepsValues };
}

export const startRegistration = (user: User | null, key: number): Registration => ({
  userId: user?.id,
  key,
  stepsValues: getDefaultRegisterStepsValues(user),
});

function resumeRegistration(user: User | null): Registration {
  const stepsValues: RegisterStepsValues | null = applicationStore.getState().registration;
  if (!stepsValues) return startRegistration(user, 0);
  return continueRegistration({ ...startRegistration(null, 0), stepsValues }, user);
}

/** The registration after a user has signed in or created their account. */
export function continueRegistration(registration: Registration, user: User | null): Registration {
  const { userId, key, stepsValues } = registration;
  if (!user || user.id === userId) return registration;
  const fromAccount = startRegistration(user, key + 1);
  if (!isOwnAccount(user, stepsValues)) return fromAccount;

  // The visitor's own account prefills the steps that have no answer yet: it may have been created on another device.
  const { senderOrRider, customerOrPro } = fromAccount.stepsValues;
  return {
    userId: user.id,
    key,
    stepsValues: {
      ...completeByDefaults(withoutPasswords(stepsValues), fromAccount.stepsValues),
      ...(hasOtherRole(user, stepsValues) && { senderOrRider, customerOrPro }),
    },
  };
}

/** Whether the user's e-mail address is the one typed in the first step. */
function isOwnAccount(user: User, { email }: RegisterStepsValues): boolean {
  return email?.email.trim().toLowerCase() === user.email.toLowerCase();
}

/** Passwords are neither stored nor kept once the account exists. */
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
