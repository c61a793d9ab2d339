import type { User, UserChanges, UserRegistration } from '@/api/records/user';
import type { RegisterStepsValues } from '../registerSteps';
import { getRolesOfSteps } from '../roles/getRolesOfSteps';

/** Values of the steps that are needed to create or complete an account. */
export type AccountStepsValues = Required<Omit<RegisterStepsValues, 'contact'>>;

/** The roles that a user can choose in the registration. */
const OFFERED_ROLES: User['role'][] = ['customer', 'shop_owner', 'company_owner'];

export function transformRegisterStepValuesToRegisteredUser(
  stepsValues: AccountStepsValues,
): UserRegistration {
  const { password, passwordConfirmation } = stepsValues.informations;
  return {
    sign_up_finished: true,
    ...getPerson(stepsValues),
    ...getRoles(stepsValues),
    password,
    password_confirmation: passwordConfirmation,
  };
}

/**
 * Completes an existing account. Roles that the registration does not offer, such as a company's driver, stay as they
 * are.
 */
export function transformRegisterStepValuesToEditedUser(
  stepsValues: AccountStepsValues,
  currentRole: User['role'],
): UserChanges {
  return {
    ...getPerson(stepsValues),
    ...(OFFERED_ROLES.includes(currentRole) && getRoles(stepsValues)),
  };
}

function getRoles(stepsValues: AccountStepsValues): UserChanges {
  const { role, customerRole } = getRolesOfSteps(stepsValues);
  return { role, customer_role: customerRole };
}

function getPerson({ email, informations }: AccountStepsValues) {
  return {
    email: email.email,
    accept_cgu: email.acceptCgu,
    notification_newsletter: email.notificationNewsletter,
    gender: informations.gender,
    firstname: informations.firstname,
    lastname: informations.lastname,
    birthdate: informations.birthdate,
    referred_by_code: informations.referredByCode,
    business_name: informations.businessName,
    company_legal_status: informations.companyLegalStatus,
    company_siret: informations.companySiret,
    company_address1: informations.companyAddress1,
    company_address2: informations.companyAddress2 || undefined,
    company_postal_code: informations.companyPostalCode,
    company_city: informations.companyCity,
  };
}
