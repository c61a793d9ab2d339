import type { User } from '@/api/records/user';
import { storage } from '@/core/storage';
import { getBadgeCount } from '@/platform/notifications';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { useFetchedData } from '@/queries/useFetchedData';
import { useEffect } from 'react';
import { setBadge } from './setBadge';
import { useCurrentUser } from './useCurrentUser';

/** Sets the badge on the app's icon to the number of conversations that wait for the user. */
export function useNotificationBadge(): void {
  const { currentUser } = useCurrentUser();
  const count = getCount(currentUser);

  useEffect(() => void showCount(count), [count]);
  // A notification also changes the badge, so check the badge after each fetch, even if the count is the same.
  useFetchedData<User>([USE_CURRENT_USER_QUERY_KEY], (user) => void showCount(getCount(user)));
}

const getCount = (user: User | null) => user?.unread_or_action_needed_conversation_count ?? 0;

/** Holds the last number of waiting conversations. */
const STORAGE_KEY = 'badge-count';

/**
 * Sets the badge only if it is wrong or the number has changed: setting it also removes notifications that the user has
 * not read. Devices without numbers on icons always report 0, as Android does after each start of the app.
 */
async function showCount(count: number): Promise<void> {
  const shownCount = await getBadgeCount().catch(() => undefined);
  if (shownCount === count && (storage.getNumber(STORAGE_KEY) ?? 0) === count) return;
  storage.set(STORAGE_KEY, count);
  await setBadge(count);
}
