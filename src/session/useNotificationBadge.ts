import { useEffect } from 'react';
import { setBadge } from './setBadge';
import { useCurrentUser } from './useCurrentUser';

/** Keeps the number on the app's icon at the count of conversations that wait for the user. */
export function useNotificationBadge(): void {
  const { currentUser } = useCurrentUser();
  const count = currentUser?.unread_or_action_needed_conversation_count ?? 0;

  useEffect(() => void setBadge(count), [count]);
}
