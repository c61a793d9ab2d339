import { EditRideButton } from '@/components/navigation/EditRideButton';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { ShortDivider } from '@/components/page/Divider';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionBlock, type ActionElements } from './ActionBlock';
import {
  getOwnerMainActions,
  getOwnerOtherActions,
  type OwnerMainAction,
  type OwnerOtherAction,
} from './states/getOwnerActions';
import { CancelDeliveryButton } from './changes/cancellation/CancelDeliveryButton';
import { DeleteRideButton } from './changes/DeleteRideButton';
import { OtherRequestButton } from './changes/OtherRequestButton';
import { ReportAClaimButton } from './changes/ReportAClaimButton';
import { RepublishRideButton } from './changes/RepublishRideButton';
import { ContactInfos } from './ContactInfos';
import { ConfirmPickUpDeliveryButton } from './delivery/ConfirmPickUpDeliveryButton';
import { LeaveReviewButton } from './delivery/LeaveReviewButton';
import { PrePaidRideTracking } from './delivery/PrePaidRideTracking';
import { getOwnerPickupDeliveryInfosData } from './deliveryInfos/getViewersDeliveryInfos';
import { PickupDeliveryInfos } from './deliveryInfos/PickupDeliveryInfos';
import { RideObjects, RidePhotos } from './objects/RideObjects';
import { Price } from './Price';
import { Proposals } from './proposals/Proposals';
import { RelocationFormulaDetails } from './RelocationFormulaDetails';
import { useRidePage } from './RideContext';
import { RideSmallInfos } from './RideSmallInfos';

/** The ride's page for its owner. */
export function OwnerElements() {
  const { t } = useTranslation();
  const { ride, offer, conversation, deliveryInfos } = useRidePage();
  const isBooked = ['in_progress', 'completed', 'waiting_for_payment'].includes(ride.state);

  return (
    <Box flexGrow={1} gap="m">
      <Box flexGrow={1} gap="m">
        <RideSmallInfos ride={ride} offer={offer} />
        {isBooked && offer && (
          <ContactInfos
            user={offer.user}
            variant={ride.state === 'in_progress' ? 'inProgress' : 'withConversation'}
            rideState={ride.state}
            offerState={offer.state}
            rideId={ride.id}
            conversationId={offer.conversation_id}
            isAutomatic={ride.is_automatic}
            showNotificationBubble={Boolean(conversation?.actions_needed_or_unread_messages_count)}
          />
        )}
        <OwnerMainActions />
        <ShortDivider marginVertical="none" />
        {ride.environment === 'relocation' && (
          <RelocationFormulaDetails relocationFormula={ride.price_formula} volume={ride.volume} />
        )}
        <PickupDeliveryInfos
          data={getOwnerPickupDeliveryInfosData({ ride, deliveryInfos, offer, t })}
          displayRideDeliveryRange={!isBooked}
          extraInformation={isBooked ? undefined : ride.rider_extra_information}
        />
        <Price />
        {ride.is_automatic && <PrePaidRideTracking />}
        <RideObjects />
        <RidePhotos photos={ride.photos} />
      </Box>
      <OwnerOtherActions />
    </Box>
  );
}

const MAIN_ACTIONS: ActionElements<OwnerMainAction> = {
  missingAvailabilityText: () => <MissingAvailabilityText />,
  proposals: () => <Proposals />,
  editRide: ({ ride }) => <EditRideButton rideId={ride.id} />,
  quietEditRide: ({ ride }) => <EditRideButton rideId={ride.id} color="secondary" />,
  republishRide: ({ ride }) => <RepublishRideButton ride={ride} />,
  confirmPickUpDelivery: ({ ride, offer }) =>
    offer && <ConfirmPickUpDeliveryButton isOwner ride={ride} offer={offer} />,
  goToConversation: ({ ride, offer }) =>
    offer && <GoToConversationButton rideId={ride.id} conversationId={offer.conversation_id} />,
  leaveReview: ({ ride, offer, currentUserId }) => (
    <LeaveReviewButton rideId={ride.id} evaluatorId={currentUserId} userId={offer?.user_id} />
  ),
};

function OwnerMainActions() {
  return <ActionBlock getActions={getOwnerMainActions} elements={MAIN_ACTIONS} />;
}

function MissingAvailabilityText() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.owner' });
  return <Text textAlign="center">{t('standby')}</Text>;
}

const OTHER_ACTIONS: ActionElements<OwnerOtherAction> = {
  editRide: ({ ride }) => <EditRideButton rideId={ride.id} />,
  deleteRide: ({ ride }) => <DeleteRideButton ride={ride} />,
  cancelDelivery: ({ ride, offer }) =>
    offer && <CancelDeliveryButton rideId={ride.id} offerId={offer.id} isRideOwner />,
  reportAClaim: () => <ReportAClaimButton isOwner />,
  otherRequest: () => <OtherRequestButton />,
};

function OwnerOtherActions() {
  return <ActionBlock getActions={getOwnerOtherActions} elements={OTHER_ACTIONS} />;
}
