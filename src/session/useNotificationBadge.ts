import type { User } from '@/api/records/user';
import { getBadgeCount } from '@/platform/notifications';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { useFetchedData } from '@/queries/useFetchedData';
import { useEffect } from 'react';
import { setBadge } from './setBadge';
import { useCurrentUser } from './useCurrentUser';

/** Keeps the number on the app's icon at the count of conversations that wait for the user. */
export function useNotificationBadge(): void {
  const { currentUser } = useCurrentUser();
  const count = getCount(currentUser);

  useEffect(() => void showCount(count), [count]);
  // A notification changes the number too, and may have been read by the time the app counts.
  useFetchedData<User>([USE_CURRENT_USER_QUERY_KEY], (user) => void showCount(getCount(user)));
}

const getCount = (user: User | null) => user?.unread_or_action_needed_conversation_count ?? 0;

/** A number that is right already is left alone, and with it the notifications that nobody has looked at. */
async function showCount(count: number): Promise<void> {
  const shownCount = await getBadgeCount().catch(() => undefined);
  if (shownCount !== count) await setBadge(count);
}
