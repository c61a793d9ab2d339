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
  /** Changes when somebody else registers, whose forms start anew. */
  key: number;
  stepsValues: RegisterStepsValues;
}

/**
 * The saved values of the steps. They stay when a visitor's own account comes into being and when its record changes;
 * another user who signs in on the way brings their own.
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
            // An account made elsewhere may come before all its questions were answered here.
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

/** Whether the user has the address that was typed. */
function isOwnAccount(user: User, { email }: RegisterStepsValues): boolean {
  return email?.email.trim().toLowerCase() === user.email.toLowerCase();
}

/** They have served. */
function withoutPasswords({ informations, ...others }: RegisterStepsValues): RegisterStepsValues {
  if (!informations) return others;
  return { ...others, informations: { ...informations, password: '', passwordConfirmation: '' } };
}

/** What an account that exists has already told. */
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
    // Typed before the registration was interrupted; its code was not.
    ...(user.phone && { contact: { ...getContactStepDefaultValues(), phone: readPhone(user.phone) } }),
  };
}

/** Nothing for whoever came from another service, which does not ask. */
function getSenderOrRiderKind({ role, customer_role }: User) {
  if (role === 'customer') return customer_role ?? undefined;
  return role === 'company_owner' ? SenderOrRiderKinds.Rider : SenderOrRiderKinds.Sender;
}

function readPhone(text: string) {
  return readTypedPhoneNumber({ text, previousText: '', previousValue: DEFAULT_PHONE_FIELD_VALUE });
}
