import { use } from 'react';
import { useWatch } from 'react-hook-form';
import { RegisterStackContext } from '../RegisterStackContext';
import type { InformationsStepValues } from './informationsStepData';

interface FormState {
  values: InformationsStepValues;
  isLoggedIn: boolean;
}

function areFormFieldsFilled(
  values: InformationsStepValues,
  keys: (keyof InformationsStepValues)[],
): boolean {
  return keys.every((key) => Boolean(values[key]));
}

/* A group of fields appears once the group before it is filled in, and stays as long as it has a value itself. */

export function shouldShowBirthDateFields({ values }: FormState): boolean {
  return (
    areFormFieldsFilled(values, ['birthdate']) ||
    areFormFieldsFilled(values, ['gender', 'firstname', 'lastname'])
  );
}

export function shouldShowPasswordFields({ values, isLoggedIn }: FormState): boolean {
  if (isLoggedIn) return false;
  return Boolean(values.password || values.passwordConfirmation || values.birthdate);
}

export function shouldShowReferralFields({ values, isLoggedIn }: FormState): boolean {
  if (values.referredByCode) return true;
  return areFormFieldsFilled(values, isLoggedIn ? ['birthdate'] : ['password', 'passwordConfirmation']);
}

export function shouldShowCompanyFields(values: InformationsStepValues, isLoggedIn: boolean): boolean {
  return isLoggedIn || shouldShowReferralFields({ values, isLoggedIn });
}

/** Returns the form's values and whether the account exists, on which the visible groups depend. */
export function useInformationsForm() {
  const values = useWatch() as InformationsStepValues;
  const { isLoggedIn } = use(RegisterStackContext);
  return { values, isLoggedIn };
}
