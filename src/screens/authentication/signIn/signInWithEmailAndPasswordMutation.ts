import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { transformHeadersToSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import type { Translate } from '@/i18n/types';
import { handleSecretsSet } from '@/session/sessionHeaders';

export const INVALID_CREDENTIALS = 'invalid-credentials';

export interface Credentials {
  email: string;
  password: string;
}

export async function signInWithEmailAndPasswordMutation(
  { email, password }: Credentials,
  t: Translate,
): Promise<User> {
  const response = await apiClient.endpoints.authentication.signInWithEmailAndPassword({ email, password });
  if (!response.ok) {
    // After status 429 or 5xx, the password may be right: show the server's error instead.
    const isRefusal = response.status !== 429 && response.status < 500;
    throw isRefusal ? new Error(INVALID_CREDENTIALS) : getErrorFromResponse(response, t);
  }

  const user = response.data.data;
  handleSecretsSet(transformHeadersToSecrets(response.headers));
  applicationStore.getState().setProfile(user);
  return user;
}
