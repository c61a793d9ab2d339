import type { RouteOf, StackNavigation } from '@/app/routes';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { useStepsValues } from '@/forms/wizard/useStepsValues';
import { holdBackButton } from '@/platform/back-button/hold';
import { useMergedStatesFromFetchers } from '@/queries/mergedFetchStates';
import { useCreditCards } from '@/queries/useCreditCards';
import { useRide } from '@/queries/useRide';
import { useRideDeliveryInfos } from '@/queries/useRideDeliveryInfos';
import { useRideOffer } from '@/queries/useRideOffer';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BookRideStackContext } from './BookRideStackContext';
import { BookRideSteps, type BookRideStepsValues, hasInsurance } from './bookRideSteps';
import { BookRideStepScreen } from './BookRideStepScreen';
import { getInitialBookRideStepsValues } from './getInitialBookRideStepsValues';

const BookRideWizardStack = createWizardStack('BookRideStep', BookRideStepScreen);

/** The owner of a ride books one carrier: insurance, addresses, summary, payment. */
export function BookRideStack() {
  const { rideId, offerId } = useRoute<RouteOf<'BookRideStack'>>().params;
  const { currentUser } = useCurrentUser();
  const { stepsValues, setStepValues } = useStepsValues(() => getInitialBookRideStepsValues(currentUser));
  const [isPaying, setIsPaying] = useState(false);
  useStayWhile(isPaying);

  const ride = useRide({ rideId });
  const offer = useRideOffer({ rideId, offerId });
  const deliveryInfos = useRideDeliveryInfos({ rideId });
  const creditCards = useCreditCards();
  const fetchState = useFetchStateElements(
    useMergedStatesFromFetchers({ queries: [ride, offer, deliveryInfos, creditCards] }),
  );
  useEndOnceBooked(offer.data?.state === 'accepted' && !isPaying);

  // Once there, the wizard stays: a refresh that fails must not take away what was typed, or a running payment.
  if (ride.data && offer.data && deliveryInfos.data !== undefined && creditCards.data) {
    return (
      <BookRideStackContext
        value={{
          rideId,
          offerId,
          stepsValues: stepsValues as BookRideStepsValues,
          setStepValues,
          isPaying,
          setIsPaying,
          ride: ride.data,
          offer: offer.data,
          deliveryInfos: deliveryInfos.data,
          creditCards: creditCards.data,
        }}
      >
        <BookRideWizardStack
          initialParams={{ step: hasInsurance(ride.data) ? BookRideSteps.Insurance : BookRideSteps.Route }}
        />
      </BookRideStackContext>
    );
  }

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable />
      {fetchState}
    </Box>
  );
}

/** Somebody may have confirmed a payment and closed its page before it came back, or have paid on another device. */
function useEndOnceBooked(isBooked: boolean) {
  const navigation = useNavigation<StackNavigation>();
  const { params } = useRoute<RouteOf<'BookRideStack'>>();
  const showBooking = useEffectEvent(() => navigation.replace('RideBookedWithoutPayment', params));
  useEffect(() => {
    if (isBooked) showBooking();
  }, [isBooked]);
}

/** Neither the back button nor a swipe leads away. */
function useStayWhile(isHeld: boolean) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [isHeld, navigation]);
  useEffect(() => (isHeld ? holdBackButton() : undefined), [isHeld]);
}
