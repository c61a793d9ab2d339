import { LEGAL_STATUSES, USER_GENDERS, type LegalStatus, type UserGender } from '@/api/enumerations/users';
import { getWizardPasswordValidationSchema } from '@/forms/passwords/getWizardPasswordValidationSchema';
import type { Translate, WithTranslation } from '@/i18n/types';
import { object, string } from 'yup';
import type { RegisteredRole } from '../roles/getRoleAndCustomerRole';
import { isAdult } from './isAdult';

export interface InformationsStepValues {
  gender?: UserGender;
  firstname: string;
  lastname: string;
  /** "yyyy-MM-dd" */
  birthdate?: string | null;
  password: string;
  passwordConfirmation: string;
  referredByCode: string;
  businessName?: string;
  companyLegalStatus?: LegalStatus;
  companySiret?: string;
  companyAddress1?: string;
  companyAddress2?: string;
  companyPostalCode?: string;
  companyCity?: string;
}

export const getInformationsStepDefaultValues = (): InformationsStepValues => ({
  firstname: '',
  lastname: '',
  password: '',
  passwordConfirmation: '',
  referredByCode: '',
});

interface Surroundings extends WithTranslation<'form'> {
  /** Whose account exists has no password to choose. */
  isSignedIn: boolean;
  role: RegisteredRole;
}

export function getInformationsStepSchema({ t, isSignedIn, role }: Surroundings) {
  const optional = string().nullable();
  // Keyboards that complete words leave a blank behind them.
  const required = string().trim().required(t('required'));
  const name = required.matches(/^\D*$/, t('mustHaveOnlyLetters'));
  const ofCompanyOwner = role === 'company_owner' ? required : optional;

  return object({
    gender: required.oneOf(USER_GENDERS),
    firstname: name,
    lastname: name,
    birthdate: required.test('isOver18', t('mustBeOver18YearsOld'), isAdult),
    password: isSignedIn ? optional : getWizardPasswordValidationSchema(t),
    passwordConfirmation: isSignedIn ? optional : getPasswordConfirmationValidationSchema(t),
    referredByCode: string().trim(),
    businessName: role === 'customer' ? optional : required,
    companyLegalStatus: role === 'company_owner' ? required.oneOf(LEGAL_STATUSES) : optional,
    companySiret: ofCompanyOwner,
    companyAddress1: ofCompanyOwner,
    companyAddress2: optional,
    companyPostalCode:
      role === 'company_owner' ? required.min(4, t('invalidFormat')).max(5, t('invalidFormat')) : optional,
    companyCity: ofCompanyOwner,
  });
}

export function getPasswordConfirmationValidationSchema(t: Translate<'form'>) {
  return string()
    .required(t('required'))
    .test('equalsPassword', t('passwordsDoNotMatch'), (value, { parent }) => value === parent.password);
}
