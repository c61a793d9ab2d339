import type { RouteOf } from '@/app/routes';
import { ScreenError } from '@/components/page/ScreenError';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useStepsValues } from '@/forms/wizard/useStepsValues';
import { useTranslation } from '@/i18n/useTranslation';
import { useAreScreensHeld } from '@/platform/stack/hold';
import { useMergedStatesFromFetchers } from '@/queries/mergedFetchStates';
import { useCreditCards } from '@/queries/useCreditCards';
import { useRide } from '@/queries/useRide';
import { useRideDeliveryInfos } from '@/queries/useRideDeliveryInfos';
import { useRideOffer } from '@/queries/useRideOffer';
import { ENDS_BOOKING } from '../rides/states/endsBooking';
import { allows } from '../rides/states/ridePermissions';
import { useCurrentUser } from '@/session/useCurrentUser';
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BookRideStackContext, type EndBooking } from './BookRideStackContext';
import { BookRideSteps, type BookRideStepsValues } from './bookRideSteps';
import { BookRideStepScreen } from './BookRideStepScreen';
import { getInitialBookRideStepsValues } from './getInitialBookRideStepsValues';
import { hasInsurance } from './insurance/insuranceStepData';
import { useTypedRoute } from './route/useTypedRoute';

const BookRideWizardStack = createWizardStack('BookRideStep', BookRideStepScreen);

/** The wizard in which the owner of a ride books a carrier: insurance, addresses, summary, payment. */
export function BookRideStack() {
  const { rideId, offerId } = useRoute<RouteOf<'BookRideStack'>>().params;
  const { t } = useTranslation('rides');
  const { currentUser } = useCurrentUser();
  const { read: readTypedRoute } = useTypedRoute(offerId);
  const { stepsValues, setStepValues } = useStepsValues(() => ({
    ...getInitialBookRideStepsValues(currentUser),
    route: readTypedRoute(),
  }));
  const endWith = useEndBooking();

  const ride = useRide({ rideId });
  const offer = useRideOffer({ rideId, offerId });
  const deliveryInfos = useRideDeliveryInfos({ rideId });
  const creditCards = useCreditCards();
  const fetchState = useFetchStateElements({
    ...useMergedStatesFromFetchers({ queries: [ride, offer, deliveryInfos, creditCards] }),
    showReason: true,
  });

  // The user may have paid on another device, or closed the bank's page after confirming. While this wizard is paying,
  // ignore the state: the payment ends with its own screen.
  const isBusy = useAreScreensHeld();
  const isBookedElsewhere = offer.data?.state === 'accepted' && !isBusy;
  const showBooking = useEffectEvent(() => endWith('RideBookedWithoutPayment', { rideId, offerId }));
  useEffect(() => {
    if (isBookedElsewhere) showBooking();
  }, [isBookedElsewhere]);

  // Whether the carrier can no longer be booked: the offer was withdrawn, another carrier was booked, or the ride is
  // offline. For a ride in progress, only the offer says which carrier was booked.
  const isOffline = ride.data && ride.data.state !== 'in_progress' && !allows(ride.data, 'book');
  const isOver = !isBusy && ((offer.data && ENDS_BOOKING[offer.data.state]) || isOffline);

  // Keep the wizard mounted when a refetch fails: unmounting would lose what was typed, or a running payment.
  if (!isOver && ride.data && offer.data && deliveryInfos.data !== undefined && creditCards.data) {
    return (
      <BookRideStackContext
        value={{
          rideId,
          offerId,
          stepsValues: stepsValues as BookRideStepsValues,
          setStepValues,
          endWith,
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
      <StepHeader showGoBackTouchable />
      {isOver ? <ScreenError message={t('book.offerIsOver')} /> : fetchState}
    </Box>
  );
}

function useEndBooking(): EndBooking {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (name, params) => {
    const { key: target, routes } = navigation.getState()!;
    // Do nothing if the user has left the wizard.
    if (!routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.replace(name, params), target });
  };
}
