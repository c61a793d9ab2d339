import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { getUserDisplayName } from '../../rides/relation/getUserDisplayName';

interface ConversationHeaderProps {
  conversation?: RideConversation;
  ride?: Ride;
}

/** Says who the other party is. */
export function ConversationHeader({ conversation }: ConversationHeaderProps) {
  const isTablet = useIsTablet();
  return (
    <ScreenHeader
      showGoBackTouchable={!isTablet}
      label={
        <ScreenHeaderTitle animated variant="heading2">
          {getUserDisplayName({ user: conversation?.receivers[0] })}
        </ScreenHeaderTitle>
      }
    />
  );
}
