import { invalidateCurrentUser } from '@/queries/invalidate';
import type { SocketEventCallbacks } from '@/queries/realtime/registry';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useCurrentUser } from '@/session/useCurrentUser';
import ConversationsIcon from '@assets/icons/conversations.svg';
import { TabBarIcon } from './TabBarIcon';

/** Each of them may change how many conversations wait for the user. */
const CALLBACKS: SocketEventCallbacks = {
  'offer-proposal-state-changed': invalidateCurrentUser,
  'new-offer-proposal': invalidateCurrentUser,
  'new-message': invalidateCurrentUser,
  'offer-state-changed': invalidateCurrentUser,
  'read-message': invalidateCurrentUser,
};

export function ConversationsTabIcon({ focused }: { focused: boolean }) {
  useSocketEventsListener({ callbacks: CALLBACKS });
  const { currentUser } = useCurrentUser();

  return (
    <TabBarIcon
      icon={ConversationsIcon}
      focused={focused}
      hasNotification={Boolean(currentUser?.unread_or_action_needed_conversation_count)}
    />
  );
}
