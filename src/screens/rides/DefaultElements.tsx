import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { ActionBlock, type ActionElements } from './ActionBlock';
import {
  type DefaultMainAction,
  type DefaultOtherAction,
  getDefaultMainActions,
  getDefaultOtherActions,
} from './states/getDefaultActions';
import { CancelOfferButton } from './changes/CancelOfferButton';
import { ReportRideButton } from './changes/ReportRideButton';
import { ContactInfos } from './ContactInfos';
import { getDefaultDeliveryInfosData } from './deliveryInfos/getViewersDeliveryInfos';
import { PickupDeliveryInfos } from './deliveryInfos/PickupDeliveryInfos';
import { RideObjects, RidePhotos } from './objects/RideObjects';
import { OffersMadeByOthers } from './OffersMadeByOthers';
import { Price } from './Price';
import { RelocationFormulaDetails } from './RelocationFormulaDetails';
import { useRidePage } from './RideContext';
import { RideSmallInfos } from './RideSmallInfos';
import { SeeMapButton } from './SeeMapButton';

/** The ride's page for carriers who are not engaged, with or without an offer of their own. */
export function DefaultElements() {
  const { ride, offer } = useRidePage();
  const hasOwnOffer = Boolean(ride.current_offer_id);

  return (
    <Box flexGrow={1} marginBottom="xl">
      <RideSmallInfos ride={ride} offer={offer} displayState={hasOwnOffer} />
      <OffersMadeByOthers ride={ride} marginTop="mToL" />
      {ride.owner && (
        <ContactInfos
          marginTop="l"
          user={ride.owner}
          variant={hasOwnOffer ? 'withConversation' : 'withoutConversation'}
          rideId={ride.id}
          rideState={ride.state}
          isAutomatic={ride.is_automatic}
          apiName={ride.api_application?.name}
          conversationId={offer?.conversation_id}
        />
      )}
      <DefaultMainActions marginTop="m" />
      {ride.environment === 'relocation' && (
        <RelocationFormulaDetails relocationFormula={ride.price_formula} volume={ride.volume} marginTop="m" />
      )}
      <Price marginTop="m" />
      <PickupDeliveryInfos
        data={getDefaultDeliveryInfosData(ride)}
        displayRideDeliveryRange
        extraInformation={ride.rider_extra_information}
        marginTop="m"
      />
      <RideObjects marginTop="m" />
      <RidePhotos photos={ride.photos} marginTop="m" />
      <DefaultOtherActions marginTop="m" />
    </Box>
  );
}

type LayoutProps = Omit<BoxProps, 'children'>;

const MAIN_ACTIONS: ActionElements<DefaultMainAction> = {
  seeMap: () => <SeeMapButton color="secondary" />,
  goToConversation: ({ ride, offer }) =>
    offer && (
      <GoToConversationButton color="secondary" rideId={ride.id} conversationId={offer.conversation_id} />
    ),
};

function DefaultMainActions(props: LayoutProps) {
  return <ActionBlock getActions={getDefaultMainActions} elements={MAIN_ACTIONS} {...props} />;
}

const OTHER_ACTIONS: ActionElements<DefaultOtherAction> = {
  reportRide: ({ ride }) => <ReportRideButton rideId={ride.id} />,
  cancelOffer: ({ ride }) =>
    ride.current_offer_id && (
      <CancelOfferButton color="secondary" rideId={ride.id} offerId={ride.current_offer_id} />
    ),
};

function DefaultOtherActions(props: LayoutProps) {
  return <ActionBlock getActions={getDefaultOtherActions} elements={OTHER_ACTIONS} {...props} />;
}
