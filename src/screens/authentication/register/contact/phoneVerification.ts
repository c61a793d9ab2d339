import { apiClient } from '@/api/apiClient';
import type { UserRole } from '@/api/enumerations/users';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { ApiFailure, ApiResponse } from '@/api/transport/types';
import { doesApiDataContainsFieldsErrors, type FieldErrorsBody } from '@/forms/serverErrors/fieldErrors';
import type { Translate, WithTranslation } from '@/i18n/types';
import { ContactStepSubStep } from './contactStepData';

const { authentication, checkers, profile } = apiClient.endpoints;

export enum CheckPhoneNumberAvailabilityResultStates {
  Available = 'available',
  Unavailable = 'unavailable',
  ValidationError = 'validationError',
}

export enum EditUserPhoneResultStates {
  Success = 'success',
  ValidationError = 'validationError',
}

interface PhoneOfRole extends WithTranslation {
  phone: string;
  role: UserRole;
}

interface SubStepSetter extends WithTranslation {
  setStep: (subStep: ContactStepSubStep) => void;
}

/**
 * Writes the number on the account if nobody else has it, then has a code sent to it. Resolves with the server's answer
 * when it refuses the number.
 */
export async function maybeSendCode({
  phone,
  role,
  setStep,
  setPhoneBelongsTo,
  t,
}: PhoneOfRole & SubStepSetter & { setPhoneBelongsTo: (email: string) => void }): Promise<
  FieldErrorsBody | undefined
> {
  const availability = await checkPhoneNumberAvailability({ phone, role, t });
  if (availability.state === CheckPhoneNumberAvailabilityResultStates.ValidationError)
    return availability.data;
  if (availability.state === CheckPhoneNumberAvailabilityResultStates.Unavailable) {
    setPhoneBelongsTo(availability.data.belongsTo);
    setStep(ContactStepSubStep.NotAvailable);
    return undefined;
  }

  const edition = await editUserPhone({ phone, t });
  if (edition.state === EditUserPhoneResultStates.ValidationError) return edition.data;
  await sendCode({ setStep, t });
  return undefined;
}

export async function checkPhoneNumberAvailability({ phone, role, t }: PhoneOfRole) {
  const response = await checkers.checkPhone({ phone, role });
  if (response.ok) {
    const { success, errors } = response.data;
    if (success === true) return { state: CheckPhoneNumberAvailabilityResultStates.Available } as const;
    if (errors?.belongs_to) {
      return {
        state: CheckPhoneNumberAvailabilityResultStates.Unavailable,
        data: { belongsTo: errors.belongs_to },
      } as const;
    }
  }
  return {
    state: CheckPhoneNumberAvailabilityResultStates.ValidationError,
    data: getFieldErrors(response, t),
  } as const;
}

async function editUserPhone({ phone, t }: { phone: string } & WithTranslation) {
  const response = await profile.editUser({ phone });
  if (response.ok) return { state: EditUserPhoneResultStates.Success } as const;
  return { state: EditUserPhoneResultStates.ValidationError, data: getFieldErrors(response, t) } as const;
}

/** To the number that stands on the account. */
export async function sendCode({ setStep, t }: SubStepSetter): Promise<void> {
  const response = await authentication.sendSMSConfirmCode();
  if (!response.ok || response.data.success !== true) throw getError(response, t);
  setStep(ContactStepSubStep.VerifyCode);
}

/** The fields that an answer names; throws what else went wrong. */
function getFieldErrors(response: ApiResponse, t: Translate): FieldErrorsBody {
  const namesFields =
    (response.ok || response.status === 422) && doesApiDataContainsFieldsErrors(response.data);
  if (!namesFields) throw getError(response, t);
  return response.data as FieldErrorsBody;
}

/** Also for an answer that is no refusal and brings no success either. */
function getError({ status, url, data }: ApiResponse, t: Translate): Error {
  return getErrorFromResponse({ ok: false, status, url, data } as ApiFailure, t);
}
