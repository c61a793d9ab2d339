import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { getUserDisplayName } from '../../profiles/getUserDisplayName';
import { ConversationHeaderActions } from './ConversationHeaderActions';

interface ConversationHeaderProps {
  conversation?: RideConversation;
  ride?: Ride;
}

/** Says who the other party is. */
export function ConversationHeader({ conversation, ride }: ConversationHeaderProps) {
  const isTablet = useIsTablet();
  const user = conversation?.receivers[0];
  return (
    <ScreenHeader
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
