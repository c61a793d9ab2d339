import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { log } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import type { WithTranslation } from '@/i18n/types';

/** The web page where the new password is chosen. */
const EDIT_PASSWORD_PAGE = `${ROOT_URL}/password/edit`;

interface PasswordReset {
  /** What happens next, in the server's own words. */
  message?: string;
}

export async function resetPasswordMutation({
  email,
  t,
}: { email: string } & WithTranslation): Promise<PasswordReset> {
  log('resetPasswordMutation', 'Asking for password reset...');
  const response = await apiClient.endpoints.authentication.resetPassword({
    email,
    redirectUrl: EDIT_PASSWORD_PAGE,
  });
  if (response.ok) return response.data as PasswordReset;

  const error = getErrorFromResponse(response, t);
  log('resetPasswordMutation', 'An error occurred.', error);
  throw error;
}
