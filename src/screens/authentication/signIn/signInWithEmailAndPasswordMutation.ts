import { apiClient } from '@/api/apiClient';
import { isLastWord, ShownError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { transformHeadersToSecrets } from '@/api/secrets';
import { unwrap } from '@/api/unwrap';
import { applicationStore } from '@/core/applicationStore';
import type { Translate } from '@/i18n/types';
import { handleSecretsSet } from '@/session/sessionHeaders';

export class InvalidCredentialsError extends ShownError {}

export interface Credentials {
  email: string;
  password: string;
}

export async function signInWithEmailAndPasswordMutation(
  { email, password }: Credentials,
  t: Translate,
): Promise<User> {
  const response = await apiClient.endpoints.authentication.signInWithEmailAndPassword({ email, password });
  const { data: user } = unwrap(response, t, (refusal) =>
    // After status 429 or 5xx, the password may be right: show the server's error instead.
    isLastWord(refusal) ? new InvalidCredentialsError(refusal.message) : refusal,
  );
  handleSecretsSet(transformHeadersToSecrets(response.headers));
  applicationStore.getState().setProfile(user);
  return user;
}
