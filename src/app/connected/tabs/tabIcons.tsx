import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { Box } from '@/components/primitives/Box';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { useCurrentUser } from '@/session/useCurrentUser';
import ConversationsIcon from '@assets/icons/conversations.svg';
import { memo } from 'react';

interface TabBarIconProps {
  icon: SvgComponent;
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

/** Memoised, because the navigator renders the tab bar again at every change of screen. */
export const TabBarIcon = memo(Icon);

export function ConversationsTabIcon({ focused }: { focused: boolean }) {
  const { currentUser } = useCurrentUser();

  return (
    <TabBarIcon
      icon={ConversationsIcon}
      focused={focused}
      hasNotification={Boolean(currentUser?.unread_or_action_needed_conversation_count)}
    />
  );
}
