import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { Box } from '@/components/primitives/Box';
import { type Drawing, SvgIcon } from '@/components/primitives/SvgIcon';
import { invalidateCurrentUser } from '@/queries/invalidate';
import type { SocketEventCallbacks } from '@/queries/realtime/registry';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useCurrentUser } from '@/session/useCurrentUser';
import ConversationsIcon from '@assets/icons/conversations.svg';
import { memo } from 'react';

interface TabBarIconProps {
  icon: Drawing;
  focused: boolean;
  hasNotification?: boolean;
}

function Icon({ icon, focused, hasNotification = false }: TabBarIconProps) {
  return (
    <Box>
      <SvgIcon
        icon={icon}
        width={22}
        height={22}
        color={focused ? 'navBarItemFocusedIcon' : 'navBarItemIcon'}
      />
      {hasNotification && <NotificationBubble />}
    </Box>
  );
}

/** The tab bar is drawn anew at every change of screen, its icons only when they change. */
export const TabBarIcon = memo(Icon);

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
