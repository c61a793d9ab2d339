import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import type { ToastOptions } from '@/components/toast/types';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { Translate } from '@/i18n/types';
import { signOut } from './signOut';

/** Asks the server whose session this is; a refusal ends the session. */
export async function queryCurrentUser({
  showToast,
  t,
}: {
  showToast: (options: ToastOptions) => void;
  t: Translate<'authentication'>;
}): Promise<User> {
  log('queryCurrentUser', 'Fetching current user...');
  const { secrets } = applicationStore.getState();
  // The headers of a session outlive it by its last requests: the server would still know the user.
  if (!secrets) throw new Error('Nobody is signed in.');
  const response = await apiClient.endpoints.authentication.validateToken();

  // The answer is about the session that asked, which may have ended or made room for another meanwhile.
  if (applicationStore.getState().secrets !== secrets) throw new Error('The session has changed.');

  if (response.ok) {
    log('queryCurrentUser', 'Fetched current user.');
    const user = response.data.data;
    applicationStore.getState().setProfile(user);
    return user;
  }
  if (response.status === 401) {
    showToast({ type: 'info', title: t('sessionExpired') });
    await signOut();
  }
  throw getErrorFromResponse(response, t);
}
