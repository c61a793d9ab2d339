import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { IconButton } from '@/components/buttons/IconButton';
import {
  GoToConversationButton,
  type GoToConversationOptions,
  useGoToConversationHandlers,
} from '@/components/navigation/GoToConversationButton';
import { useTranslation } from '@/i18n/useTranslation';
import { ConfirmPickUpDeliveryButton } from '@/screens/rides/delivery/ConfirmPickUpDeliveryButton';
import MessageIcon from '@assets/icons/conversations.svg';
import { type DeliveryAction, getDeliveryActions } from '../../rides/states/getDeliveryActions';
import { type CardActionElements, OwnRideCard } from './OwnRideCard';
import { SmallRideContact } from './SmallRideRows';

export const DELIVERY_PICTURE_MIN_HEIGHT = 130;

const ACTIONS: CardActionElements<DeliveryAction, Offer> = {
  goToConversation: ({ ride, offer }) => (
    <GoToConversationButton rideId={ride.id} conversationId={offer.conversation_id} displayIcon flex={1} />
  ),
  confirmPickUpDelivery: ({ ride, offer }) => (
    <ConfirmPickUpDeliveryButton
      isOwner={false}
      ride={ride}
      // Fill in the delivery state, which offers in lists may lack. With "to_deliver", the carrier can always enter the
      // code.
      offer={{
        ...offer,
        delivery: offer.delivery ?? { state: offer.delivery_state ?? ride.delivery_state ?? 'to_deliver' },
      }}
      displayIcon
      flex={1}
    />
  ),
  smallGoToConversation: ({ ride, offer }) => (
    <SmallRideGoToConversationIconButton rideId={ride.id} conversationId={offer.conversation_id} />
  ),
};

/** The card of a ride for which the current user has made an offer. */
export function DeliveriesListItem({ ride, offer }: { ride: Ride; offer: Offer }) {
  return (
    <OwnRideCard
      ride={ride}
      offer={offer}
      pictureMinHeight={DELIVERY_PICTURE_MIN_HEIGHT}
      contact={
        // Hide the owner of a partner's ride, who is the shop and not the person to contact.
        ride.api_application_id ? null : (
          <SmallRideContact user={ride.owner} rideState={ride.state} offerState={offer.state} />
        )
      }
      actions={getDeliveryActions({ ride, offer })}
      elements={ACTIONS}
    />
  );
}

function SmallRideGoToConversationIconButton(conversation: GoToConversationOptions) {
  const { t } = useTranslation();
  const { onPress } = useGoToConversationHandlers(conversation);
  return (
    <IconButton
      icon={MessageIcon}
      color="secondary"
      aria-label={t('goToConversationButton.label')}
      onPress={onPress}
    />
  );
}
