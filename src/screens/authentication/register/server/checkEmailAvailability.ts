import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { doesApiDataContainsFieldsErrors } from '@/forms/serverErrors/fieldErrors';
import type { Translate } from '@/i18n/types';

export async function checkEmailAvailability(email: string, t: Translate): Promise<unknown> {
  const response = await apiClient.endpoints.checkers.checkEmail(email);
  if (response.ok) return response.data;
  throw doesApiDataContainsFieldsErrors(response.data) ? response.data : getErrorFromResponse(response, t);
}
