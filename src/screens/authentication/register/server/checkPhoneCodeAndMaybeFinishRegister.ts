import { apiClient } from '@/api/apiClient';
import { getErrorFromUnsuccessfulResponse } from '@/api/getErrorFromResponse';
import type { WithTranslation } from '@/i18n/types';

interface PhoneCode extends WithTranslation {
  code: string;
  phone: string;
  successCallback: (phone: string) => Promise<void>;
}

export async function checkPhoneCodeAndMaybeFinishRegister({
  t,
  code,
  phone,
  successCallback,
}: PhoneCode): Promise<void> {
  const response = await apiClient.endpoints.checkers.checkPhoneCode({ code, phone });
  if (!response.ok || response.data.success !== true) throw getErrorFromUnsuccessfulResponse(response, t);
  void successCallback(phone);
}
