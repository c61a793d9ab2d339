import { apiClient } from '@/api/apiClient';
import type { UserRole } from '@/api/enumerations/users';
import { getErrorFromResponse, getErrorFromUnsuccessfulResponse } from '@/api/getErrorFromResponse';
import type { WithTranslation } from '@/i18n/types';
import { ContactStepSubStep } from './contactStepData';

const { authentication, checkers, profile } = apiClient.endpoints;

interface PhoneOfRole extends WithTranslation {
  phone: string;
  role: UserRole;
}

interface SubStepSetter extends WithTranslation {
  setStep: (subStep: ContactStepSubStep) => void;
}

/** Saves the phone number and sends a code to it, unless another account uses the number. */
export async function maybeSendCode({
  phone,
  role,
  setStep,
  setPhoneBelongsTo,
  t,
}: PhoneOfRole & SubStepSetter & { setPhoneBelongsTo: (email: string) => void }): Promise<void> {
  const owner = await checkPhoneNumberAvailability({ phone, role, t });
  if (owner) {
    setPhoneBelongsTo(owner);
    setStep(ContactStepSubStep.NotAvailable);
    return;
  }

  const edition = await profile.editUser({ phone });
  if (!edition.ok) throw getErrorFromResponse(edition, t);
  await sendCode({ setStep, t });
}

/** Resolves with the e-mail address of the account that uses the number, or with null. */
async function checkPhoneNumberAvailability({ phone, role, t }: PhoneOfRole): Promise<string | null> {
  const response = await checkers.checkPhone({ phone, role });
  if (response.ok && response.data.success === true) return null;
  if (response.ok && response.data.errors?.belongs_to) return response.data.errors.belongs_to;
  throw getErrorFromUnsuccessfulResponse(response, t);
}

/** Sends a code to the phone number saved in the account. */
export async function sendCode({ setStep, t }: SubStepSetter): Promise<void> {
  const response = await authentication.sendSMSConfirmCode();
  if (!response.ok || response.data.success !== true) throw getErrorFromUnsuccessfulResponse(response, t);
  setStep(ContactStepSubStep.VerifyCode);
}
