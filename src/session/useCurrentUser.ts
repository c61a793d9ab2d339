import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import type { ToastOptions } from '@/components/toast/types';
import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { queryClient } from '@/queries/queryClient';
import { useQuery } from '@tanstack/react-query';
import { showSessionNotice } from './sessionNotices';
import { signOut } from './signOut';

const QUERY_KEY = [USE_CURRENT_USER_QUERY_KEY];

/** Asks the server whose session this is; a refusal ends the session. */
export async function queryCurrentUser({
  showToast,
  t,
}: {
  showToast: (options: ToastOptions) => void;
  t: Translate<'authentication'>;
}): Promise<User> {
  log('queryCurrentUser', 'Fetching current user...');
  const { secrets, profile } = applicationStore.getState();
  if (!secrets) throw new Error('Nobody is signed in.');
  const response = await apiClient.endpoints.authentication.validateToken();

  // The answer is about the session that asked, which may have ended or made room for another meanwhile.
  if (applicationStore.getState().secrets !== secrets) throw new Error('The session has changed.');

  if (response.ok) {
    // A change was saved while the answer was on its way: it may still know the user as they were.
    if (applicationStore.getState().profile !== profile) return queryCurrentUser({ showToast, t });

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

/** The signed-in user, known from the device at once and from the server as soon as it has answered. */
export function useCurrentUser() {
  const { t } = useTranslation('authentication');
  const hasSecrets = useApplicationStore(({ secrets }) => secrets !== null);
  const query = useQuery({
    queryKey: QUERY_KEY,
    queryFn: () => queryCurrentUser({ showToast: showSessionNotice, t }),
    initialData: () => applicationStore.getState().profile ?? undefined,
    // What the device remembers may be out of date: the first reader asks the server.
    initialDataUpdatedAt: 0,
    staleTime: 1000,
    enabled: hasSecrets,
  });

  const currentUser = query.data ?? null;
  const values = {
    currentUser,
    isSignedIn: hasSecrets && currentUser !== null,
    setCurrentUserLocally,
    updateCurrentUserLocally,
  };
  // The query's state is read through its own getters, so that a component is redrawn only for what it reads.
  return Object.assign(Object.create(query) as typeof query, values);
}

/** Who it is, without a look at the server: for what a screen repeats, and for what only compares. */
export function useCurrentUserId(): User['id'] | undefined {
  return useApplicationStore(({ profile }) => profile?.id);
}

/** Stores what the server has answered to a change of the user, without asking again. */
export async function setCurrentUserLocally(user: User): Promise<void> {
  const { secrets, profile, setProfile } = applicationStore.getState();
  // The session in which the change was asked for may have ended meanwhile.
  if (!secrets || (profile && profile.id !== user.id)) return;
  setProfile(user);
  queryClient.setQueryData(QUERY_KEY, user);
}

async function updateCurrentUserLocally(fields: Partial<User>): Promise<void> {
  const user = queryClient.getQueryData<User>(QUERY_KEY) ?? applicationStore.getState().profile;
  if (user) await setCurrentUserLocally({ ...user, ...fields });
}

/** For those who need to know nothing else about the user. */
export function useIsSignedIn(): boolean {
  return useCurrentUser().isSignedIn;
}

/** Whether newer terms are in force than those that the user has accepted. */
export function useShouldAcceptTermsOfService(): boolean {
  const { currentUser } = useCurrentUser();
  const version = currentUser?.current_cgu_version;
  return Boolean(version) && version !== currentUser?.accepted_cgu_version;
}

/** Whether a customer has yet to say if they send or carry. */
export function useShouldSelectCustomerRole(): boolean {
  const { currentUser } = useCurrentUser();
  return currentUser?.role === 'customer' && !currentUser.customer_role;
}
