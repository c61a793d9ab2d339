import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { doesApiDataContainsFieldsErrors } from '@/forms/serverErrors/fieldErrors';
import type { WithTranslation } from '@/i18n/types';

interface PhoneCode extends WithTranslation {
  code: string;
  phone: string;
  successCallback: (phone: string) => Promise<void>;
}

/** Resolves with the server's answer, which names the code as wrong where it is. */
export async function checkPhoneCodeAndMaybeFinishRegister({ t, code, phone, successCallback }: PhoneCode) {
  const response = await apiClient.endpoints.checkers.checkPhoneCode({ code, phone });
  if (!response.ok) throw getErrorFromResponse(response, t);

  if (response.data.success === true) void successCallback(phone);
  else if (!doesApiDataContainsFieldsErrors(response.data)) {
    throw new Error(t('anErrorOccurred', { ns: 'commons' }));
  }
  return response.data;
}
