import { LEGAL_STATUSES, USER_GENDERS, type LegalStatus, type UserGender } from '@/api/enumerations/users';
import {
  across,
  getNameSchema,
  getPasswordValidationSchema,
  optionalTextSchema,
  textSchema,
  ungroupedTextSchema,
} from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { differenceInYears } from 'date-fns/differenceInYears';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';
import { z } from 'zod';
import type { RegisteredRole } from '../roles/roleStepsData';

export interface InformationsStepValues {
  gender?: UserGender;
  firstname: string;
  lastname: string;
  /** The date of birth as "yyyy-MM-dd". */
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
  /** Signed-in users already have a password: it is not validated. */
  isSignedIn: boolean;
  role: RegisteredRole;
}

export function getInformationsStepSchema({ t, isSignedIn, role }: Surroundings) {
  const name = getNameSchema(t);
  const ofCompanyOwner = <Rule extends z.ZodType>(rule: Rule) =>
    role === 'company_owner' ? rule : optionalTextSchema;

  return z
    .object({
      gender: z.enum(USER_GENDERS),
      firstname: name,
      lastname: name,
      birthdate: textSchema.refine(isAdult, t('mustBeOver18YearsOld')),
      password: isSignedIn ? optionalTextSchema : getPasswordValidationSchema(t),
      passwordConfirmation: isSignedIn ? optionalTextSchema : z.string().min(1),
      referredByCode: optionalTextSchema,
      businessName: role === 'customer' ? optionalTextSchema : textSchema,
      companyLegalStatus: ofCompanyOwner(z.enum(LEGAL_STATUSES)),
      companySiret: ofCompanyOwner(ungroupedTextSchema),
      companyAddress1: ofCompanyOwner(textSchema),
      companyAddress2: optionalTextSchema,
      companyPostalCode: ofCompanyOwner(
        textSchema.refine(({ length }) => length === 4 || length === 5, t('invalidFormat')),
      ),
      companyCity: ofCompanyOwner(textSchema),
    })
    .refine(
      ({ password, passwordConfirmation }) => isSignedIn || passwordConfirmation === password,
      across('passwordConfirmation', t('passwordsDoNotMatch')),
    );
}

const ADULT_AGE = 18;

/** Whether a person with this birth date ("yyyy-MM-dd") is at least 18 years old today. */
function isAdult(birthdate: string): boolean {
  return differenceInYears(startOfToday(), parse(birthdate, 'yyyy-MM-dd', new Date())) >= ADULT_AGE;
}
