import type { User } from '@/api/records/user';
import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import { useTranslation } from '@/i18n/useTranslation';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/currentUserKey';
import { queryClient } from '@/queries/queryClient';
import { useQuery } from '@tanstack/react-query';
import { queryCurrentUser } from './queryCurrentUser';
import { showSessionNotice } from './sessionNotices';

const QUERY_KEY = [USE_CURRENT_USER_QUERY_KEY];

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
