import { isLastWord } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { EditRideButton } from '@/components/navigation/EditRideButton';
import { Box } from '@/components/primitives/Box';
import { useAvailablePaymentMethods } from '@/queries/useAvailablePaymentMethods';
import { ConfirmPickUpDeliveryButton } from '@/screens/rides/delivery/ConfirmPickUpDeliveryButton';
import { LeaveReviewButton } from '@/screens/rides/delivery/LeaveReviewButton';
import { RepublishRideButton } from '@/screens/rides/changes/RepublishRideButton';
import { Cancellation } from '@/screens/rides/changes/answer/Cancellation';
import { useCurrentUser } from '@/session/useCurrentUser';
import type { ReactNode } from 'react';
import { AnswerProposalButton, type ProposalAnswering, useAnswerProposal } from './AnswerProposalButton';
import { BookRiderButton } from './BookRiderButton';
import { type FooterAction, getFooterActions } from '../../rides/states/getFooterActions';
import { MakeOfferProposalButton } from './MakeOfferProposalButton';
import { useDeal } from './useDeal';

type Deal = ReturnType<typeof useDeal> & {
  currentUser: User;
  answering: ProposalAnswering;
  /** Whether the button to book shows too. The other button is then the secondary one. */
  isSecondChoice: boolean;
};

/** The element of each action that `getFooterActions` names. */
const ELEMENTS: Record<FooterAction, (deal: Deal) => ReactNode> = {
  bookRider: () => <BookRiderButton />,
  republishRide: ({ ride }) => <RepublishRideButton ride={ride} />,
  editRide: ({ ride }) => <EditRideButton rideId={ride.id} />,
  makeOffer: ({ isSecondChoice }) => (
    <MakeOfferProposalButton color={isSecondChoice ? 'secondary' : 'primary'} />
  ),
  makeCounterOffer: () => <MakeOfferProposalButton isCounterOffer />,
  acceptProposal: ({ answering }) => <AnswerProposalButton answer="accept" answering={answering} />,
  rejectProposal: ({ answering }) => (
    <AnswerProposalButton answer="reject" answering={answering} color="secondary" />
  ),
  confirmPickUpDelivery: ({ isOwner, ride, offer }) => (
    <ConfirmPickUpDeliveryButton isOwner={isOwner} ride={ride} offer={offer} />
  ),
  answerCancellation: ({ isOwner, offer, currentUser }) => (
    <Cancellation isOwner={isOwner} offer={offer} currentUser={currentUser} />
  ),
  leaveReview: ({ isOwner, ride, offer, currentUser }) => (
    <LeaveReviewButton
      rideId={ride.id}
      evaluatorId={currentUser.id}
      userId={isOwner ? offer.user_id : ride.owner_id}
    />
  ),
};

/** Whether the owner can pay now: the server refuses to list payment methods while a payment is being decided. */
function useIsPayable({ ride, offer, isOwner }: ReturnType<typeof useDeal>): boolean {
  const enabled = isOwner && offer.state === 'waiting_for_payment';
  const methods = useAvailablePaymentMethods({ rideId: ride.id, offerId: offer.id, options: { enabled } });
  return enabled && methods.data !== undefined && !isLastWord(methods.error);
}

/** The buttons below the newest message: propose a price, answer, book, confirm, review. */
export function ConversationFooter() {
  const deal = useDeal();
  const { currentUser } = useCurrentUser();
  const answering = useAnswerProposal();
  const actions = getFooterActions({
    ...deal,
    isPayable: useIsPayable(deal),
    relation: deal.currentUserRelationToRide,
    currentUserId: currentUser?.id,
    isBanned: Boolean(currentUser?.banned_at ?? deal.conversation?.receivers?.[0]?.banned_at),
  });
  if (!currentUser || actions.length === 0) return null;

  // Put two buttons into one row, unless the first one books.
  const isStacked = actions.length !== 2 || actions[0] === 'bookRider';
  const isSecondChoice = actions.includes('bookRider');
  return (
    <Box flexDirection={isStacked ? 'column' : 'row'} gap="s" marginTop="l" marginHorizontal="sToM">
      {actions.map((action) => (
        <Box key={action} flex={isStacked ? undefined : 1}>
          {ELEMENTS[action]({ ...deal, currentUser, answering, isSecondChoice })}
        </Box>
      ))}
    </Box>
  );
}
