import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { StackNavigation } from '@/app/routes';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { EditRideButton } from '@/components/navigation/EditRideButton';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { useTranslation } from '@/i18n/useTranslation';
import { useRideOffer } from '@/queries/useRideOffer';
import { RepublishRideButton } from '@/screens/rides/changes/RepublishRideButton';
import { ConfirmPickUpDeliveryButton } from '@/screens/rides/delivery/ConfirmPickUpDeliveryButton';
import MessageIcon from '@assets/icons/conversations.svg';
import RideIcon from '@assets/icons/package-search.svg';
import { useNavigation } from '@react-navigation/native';
import { getOwnedRideAction, type OwnedRideAction } from '../../rides/states/getOwnedRideAction';
import { type CardActionElements, OwnRideCard } from './OwnRideCard';
import { SmallRideContact } from './SmallRideRows';

export const OWNED_RIDE_PICTURE_MIN_HEIGHT = 95;

/** The offer is that of the booked carrier, or undefined until it has loaded. */
const ACTIONS: CardActionElements<OwnedRideAction, Offer | undefined> = {
  goToRide: ({ ride }) => <GoToRideButton rideId={ride.id} displayIcon flex={1} />,
  editRide: ({ ride }) => <EditRideButton rideId={ride.id} displayIcon flex={1} />,
  goToRideProposals: ({ ride }) => (
    <GoToRideProposalsButton rideId={ride.id} offersCount={ride.offers_count} displayIcon flex={1} />
  ),
  republishRide: ({ ride }) => <RepublishRideButton ride={ride} displayIcon flex={1} />,
  confirmDelivery: ({ ride, offer = getBookedOffer(ride) }) =>
    offer && <ConfirmPickUpDeliveryButton isOwner ride={ride} offer={offer} flex={1} />,
  goToConversation: ({ ride, offer }) => {
    const conversationId = ride.accepted_conversation_id ?? offer?.conversation_id;
    return (
      <GoToConversationButton
        rideId={ride.id}
        conversationId={conversationId ?? 0}
        disabled={conversationId === undefined}
        displayIcon
        flex={1}
      />
    );
  },
};

/** Returns what the ride contains of the booked offer, to be used until the offer has loaded. */
function getBookedOffer({ accepted_offer_id, accepted_conversation_id, delivery_state }: Ride) {
  if (!accepted_offer_id || !accepted_conversation_id || !delivery_state) return undefined;
  return {
    id: accepted_offer_id,
    conversation_id: accepted_conversation_id,
    delivery: { state: delivery_state },
  };
}

/** The card of a ride that the current user has published. */
export function OwnedRidesListItem({ ride }: { ride: Ride }) {
  const offerId = ride.accepted_offer_id ?? ride.waiting_for_payment_offer_id;
  const { data: offer, isLoading } = useRideOffer({ rideId: ride.id, offerId });
  const action = getOwnedRideAction({ ride, offer });

  return (
    <OwnRideCard
      ride={ride}
      offer={offer}
      isOfferComing={isLoading}
      pictureMinHeight={OWNED_RIDE_PICTURE_MIN_HEIGHT}
      contact={
        ride.accepted_conversation_id ? (
          <SmallRideContact user={ride.rider} rideState={ride.state} offerState={offer?.state} />
        ) : null
      }
      actions={action ? [action] : []}
      elements={ACTIONS}
    />
  );
}

interface GoToRideButtonProps extends Omit<ButtonProps, 'onPress'> {
  rideId: number;
  displayIcon?: boolean;
}

function GoToRideButton({ rideId, displayIcon = false, children, ...props }: GoToRideButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToRideButton' });
  const navigation = useNavigation<StackNavigation>();
  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? RideIcon : undefined}
      {...props}
      onPress={() => navigation.navigate('Ride', { rideId })}
    >
      {children || t('label')}
    </Button>
  );
}

/** Opens the carriers' proposals for a ride. */
function GoToRideProposalsButton({
  rideId,
  offersCount,
  displayIcon = false,
  children,
  ...props
}: GoToRideButtonProps & { offersCount: number }) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToRideProposalsButton' });
  const navigation = useNavigation<StackNavigation>();
  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? MessageIcon : undefined}
      {...props}
      onPress={() =>
        navigation.navigate('RideProposalsAndMatchingRoutes', { rideId, initialTab: 'proposals' })
      }
    >
      {children || t('label', { count: offersCount })}
    </Button>
  );
}
