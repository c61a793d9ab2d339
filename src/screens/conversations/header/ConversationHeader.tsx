import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import { ScreenHeader, type ScreenHeaderProps } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { getUserDisplayName } from '../../profiles/getUserDisplayName';
import { ConversationHeaderActions } from './ConversationHeaderActions';

interface ConversationHeaderProps extends Pick<ScreenHeaderProps, 'backgroundColor'> {
  conversation?: RideConversation;
  ride?: Ride;
}

/** The name of the other party, and the menu of the conversation. */
export function ConversationHeader({ conversation, ride, ...props }: ConversationHeaderProps) {
  const isTablet = useIsTablet();
  const user = conversation?.receivers?.[0];
  return (
    <ScreenHeader
      {...props}
      showGoBackTouchable={!isTablet}
      label={
        <ScreenHeaderTitle animated variant="heading2">
          {getUserDisplayName({ user })}
        </ScreenHeaderTitle>
      }
    >
      {conversation && ride && (
        <ConversationHeaderActions rideId={ride.id} conversationId={conversation.id} user={user} />
      )}
    </ScreenHeader>
  );
}
