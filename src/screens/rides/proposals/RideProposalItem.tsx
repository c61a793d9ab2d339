import type { RideConversation } from '@/api/records/rideConversation';
import type { BoxProps } from '@/components/primitives/Box';
import { ContactInfos } from '../ContactInfos';

interface RideProposalItemProps extends Omit<BoxProps, 'children'> {
  conversation: RideConversation;
}

/** For the owner, a carrier's offer. A press opens the conversation. */
export function RideProposalItem({ conversation, ...props }: RideProposalItemProps) {
  const { id, ride, offer_state: offerState, offer_price: price } = conversation;
  const carrier = conversation.receivers?.[0];
  if (!carrier) return null;
  return (
    <ContactInfos
      user={carrier}
      variant="proposal"
      rideId={ride?.id}
      rideState={ride?.state}
      offerState={offerState}
      conversationId={id}
      showNotificationBubble={conversation.actions_needed_or_unread_messages_count > 0}
      price={offerState === 'without_price' ? undefined : price}
      {...props}
    />
  );
}
