import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Translate } from '@/i18n/types';

export async function checkEmailAvailability(email: string, t: Translate): Promise<void> {
  const response = await apiClient.endpoints.checkers.checkEmail(email);
  if (!response.ok) throw getErrorFromResponse(response, t);
}
