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

/** Loads the user of this session from the server. A refusal ends the session. */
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

  // The session may have ended or changed since the request: ignore the answer.
  if (applicationStore.getState().secrets !== secrets) throw new Error('The session has changed.');

  if (response.ok) {
    // The user was changed during the request, so the answer may be outdated: ask again.
    if (applicationStore.getState().profile !== profile) return queryCurrentUser({ showToast, t });

    // The cast is for answers of a server in trouble, which may succeed without a user.
    if (!(response.data as Partial<typeof response.data>).data?.id)
      throw new Error('The answer has no user.');
    log('queryCurrentUser', 'Fetched current user.');
    const user = keepRegistered(response.data.data);
    applicationStore.getState().setProfile(user);
    return user;
  }
  if (response.status === 401) {
    showToast({ type: 'info', title: t('sessionExpired') });
    await signOut();
  }
  throw getErrorFromResponse(response, t);
}

/**
 * A registered user stays registered, even if an answer says otherwise: one odd answer would close all screens. Only a new
 * phone number has to be verified, because the server refuses everything else until then.
 */
function keepRegistered(user: User): User {
  const { profile } = applicationStore.getState();
  const isRegistered = profile?.id === user.id && profile.sign_up_finished && profile.phone_verified;
  if (!isRegistered) return user;
  const hasNewPhone = Boolean(user.phone) && user.phone !== profile.phone;
  return { ...user, sign_up_finished: true, phone_verified: user.phone_verified || !hasNewPhone };
}

/** Returns the signed-in user: the profile stored on the device at first, then the server's answer. */
export function useCurrentUser() {
  const { t } = useTranslation('authentication');
  const hasSecrets = useApplicationStore(({ secrets }) => secrets !== null);
  const query = useQuery({
    queryKey: QUERY_KEY,
    queryFn: () => queryCurrentUser({ showToast: showSessionNotice, t }),
    initialData: () => applicationStore.getState().profile ?? undefined,
    // The stored profile may be outdated, so the first component that uses it starts a fetch.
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
  // Keep the getters of the query: a component then renders again only when a member that it reads has changed.
  return Object.assign(Object.create(query) as typeof query, values);
}

/** Returns the id of the signed-in user without a fetch. Use this in list items, or where only the id matters. */
export function useCurrentUserId(): User['id'] | undefined {
  return useApplicationStore(({ profile }) => profile?.id);
}

/** Stores the user from the server's answer to a change, without a refetch. */
export async function setCurrentUserLocally(user: User): Promise<void> {
  const { secrets, profile, setProfile } = applicationStore.getState();
  // Ignore the answer if the session has ended since the request.
  if (!secrets || (profile && profile.id !== user.id)) return;
  const registeredUser = keepRegistered(user);
  setProfile(registeredUser);
  queryClient.setQueryData(QUERY_KEY, registeredUser);
}

/** Changes fields of the stored user after the server has taken them, without a refetch. */
export async function updateCurrentUserLocally(fields: Partial<User>): Promise<void> {
  const user = queryClient.getQueryData<User>(QUERY_KEY) ?? applicationStore.getState().profile;
  if (user) await setCurrentUserLocally({ ...user, ...fields });
}

export function useIsSignedIn(): boolean {
  return useCurrentUser().isSignedIn;
}

/** Whether there are newer terms than those that the user has accepted. */
export function useShouldAcceptTermsOfService(): boolean {
  const { currentUser } = useCurrentUser();
  const version = currentUser?.current_cgu_version;
  return Boolean(version) && version !== currentUser?.accepted_cgu_version;
}

/** Whether a customer still has to choose between sending and carrying. */
export function useShouldSelectCustomerRole(): boolean {
  const { currentUser } = useCurrentUser();
  return currentUser?.role === 'customer' && !currentUser.customer_role;
}
