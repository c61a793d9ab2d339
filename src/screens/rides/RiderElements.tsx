import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { ShortDivider } from '@/components/page/Divider';
import { Box } from '@/components/primitives/Box';
import { ActionBlock, type ActionElements } from './ActionBlock';
import {
  getRiderMainActions,
  getRiderOtherActions,
  type RiderMainAction,
  type RiderOtherAction,
} from './states/getRiderActions';
import { CancelDeliveryButton } from './changes/cancellation/CancelDeliveryButton';
import { OtherRequestButton } from './changes/OtherRequestButton';
import { ReportAClaimButton } from './changes/ReportAClaimButton';
import { ContactInfos } from './ContactInfos';
import { ConfirmPickUpDeliveryButton } from './delivery/ConfirmPickUpDeliveryButton';
import { InformOfArrivalButton } from './delivery/InformOfArrivalButton';
import { LeaveReviewButton } from './delivery/LeaveReviewButton';
import { getRiderDeliveryInfosData } from './deliveryInfos/getViewersDeliveryInfos';
import { PickupDeliveryInfos } from './deliveryInfos/PickupDeliveryInfos';
import { RideObjects, RidePhotos } from './objects/RideObjects';
import { Price } from './Price';
import { RelocationFormulaDetails } from './RelocationFormulaDetails';
import { useRidePage } from './RideContext';
import { RideSmallInfos } from './RideSmallInfos';
import { SeeMapButton } from './SeeMapButton';

/** The ride's page for its engaged carrier. */
export function RiderElements() {
  const { ride, offer, conversation, deliveryInfos } = useRidePage();
  const isInProgress = ride.state === 'in_progress';

  return (
    <Box flexGrow={1} gap="m">
      <Box flexGrow={1} gap="m">
        <RideSmallInfos ride={ride} offer={offer} />
        {ride.owner && (
          <ContactInfos
            user={ride.owner}
            variant={isInProgress ? 'inProgress' : 'withConversation'}
            rideState={ride.state}
            offerState={offer?.state}
            price={offer?.price}
            rideId={ride.id}
            conversationId={offer?.conversation_id}
            isAutomatic={ride.is_automatic}
            apiName={ride.api_application?.name}
            showNotificationBubble={Boolean(conversation?.actions_needed_or_unread_messages_count)}
          />
        )}
        <RiderMainActions />
        <ShortDivider marginVertical="none" />
        {ride.environment === 'relocation' && (
          <RelocationFormulaDetails relocationFormula={ride.price_formula} volume={ride.volume} />
        )}
        <PickupDeliveryInfos
          data={getRiderDeliveryInfosData({ ride, deliveryInfos, offer })}
          extraInformation={
            isInProgress || ride.state === 'completed' ? undefined : ride.rider_extra_information
          }
        />
        <Price />
        <RideObjects />
        <RidePhotos photos={ride.photos} />
      </Box>
      <RiderOtherActions />
    </Box>
  );
}

const MAIN_ACTIONS: ActionElements<RiderMainAction> = {
  informOfArrival: () => <InformOfArrivalButton />,
  confirmPickUpDelivery: ({ ride, offer }) =>
    offer && <ConfirmPickUpDeliveryButton isOwner={false} ride={ride} offer={offer} />,
  leaveReview: ({ ride, currentUserId }) => (
    <LeaveReviewButton rideId={ride.id} evaluatorId={currentUserId} userId={ride.owner_id} />
  ),
};

function RiderMainActions() {
  return <ActionBlock getActions={getRiderMainActions} elements={MAIN_ACTIONS} />;
}

const OTHER_ACTIONS: ActionElements<RiderOtherAction> = {
  goToConversation: ({ ride, offer }) =>
    offer && <GoToConversationButton rideId={ride.id} conversationId={offer.conversation_id} />,
  seeMap: () => <SeeMapButton color="secondary" />,
  cancelDelivery: ({ ride, offer }) =>
    offer && <CancelDeliveryButton rideId={ride.id} offerId={offer.id} isRideOwner={false} />,
  reportAClaim: () => <ReportAClaimButton isOwner={false} />,
  otherRequest: () => <OtherRequestButton />,
};

function RiderOtherActions() {
  return <ActionBlock getActions={getRiderOtherActions} elements={OTHER_ACTIONS} />;
}
