import type { SaleChannel } from '@/api/enumerations/payments';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useToast } from '@/components/toast/useToast';
import { useSeen } from '@/components/useSeen';
import { StepFormsContext } from '@/forms/wizard/StepFormsContext';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { type WizardBeforeContentProps, WizardScreen } from '@/forms/wizard/WizardScreen';
import { useTranslation } from '@/i18n/useTranslation';
import { holdBackButton } from '@/platform/back-button';
import { operatingSystem } from '@/platform/system';
import { QUERIES_GETTERS } from '@/queries/getters';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useBookRideStack } from './BookRideStackContext';
import { BookRideSteps } from './bookRideSteps';
import { getBookRideStepsData } from './getBookRideStepsData';
import { handleInsuranceStepFinished } from './insurance/handleInsuranceStepFinished';
import { getPaidInsurance, type InsuranceStepValues } from './insurance/insuranceStepData';
import { handleRideBooked } from './outcome/handleRideBooked';
import { attemptPayment, isPaymentNeeded } from './payment/attemptPayment';
import { completeWithoutPayment } from './payment/completeWithoutPayment';
import type { PaymentStepValues } from './payment/paymentStepData';
import { handleRouteStepFinished, requirePickupAhead } from './route/handleRouteStepFinished';
import type { BookRouteStepValues } from './route/bookRouteStepData';
import { useTypedRoute } from './route/useTypedRoute';
import { requireSeenDelivery } from './summary/requireSeenDelivery';
import { requireConfirmedInsurance, saveInsuredPerson } from './summary/saveInsuredPerson';
import type { SummaryStepValues } from './summary/summaryStepData';

export function BookRideStepScreen() {
  const { t } = useTranslation();
  const { step } = useStepNavigation();
  const { setStepValues, ...booking } = useBookRideStack();
  const { stepsValues, rideId, offerId } = booking;
  const finish = useFinish();
  const typedRoute = useTypedRoute(offerId);

  const leaveStep = async (values: FieldValues) => {
    const ids = { rideId, offerId, t };
    if (step === BookRideSteps.Insurance) {
      await handleInsuranceStepFinished({ stepValues: values as InsuranceStepValues, ...ids });
    }
    if (step === BookRideSteps.Route) {
      await handleRouteStepFinished({ stepValues: values as BookRouteStepValues, ...ids });
      typedRoute.forget();
    }
  };

  return (
    <WizardScreen
      data={getBookRideStepsData(booking)}
      stepsValues={stepsValues}
      setCurrentStepValues={(values) => setStepValues(step, values)}
      onNextStep={({ currentStepValues }) => leaveStep(currentStepValues)}
      // Hold the browser's back button too, which `holdScreensDuring` does not stop.
      onFinish={({ currentStepValues }) => finish(currentStepValues).finally(holdBackButton())}
      beforeContent={BookRideBeforeContent}
    />
  );
}

/** Pays, books, and replaces the wizard by the screen with the outcome. */
function useFinish() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { currentUser } = useCurrentUser();
  const { step } = useStepNavigation();
  const { rideId, offerId, ride, stepsValues, endWith, ...booking } = useBookRideStack();
  const offer = useSeen(booking.offer);
  const seenDelivery = useSeenDelivery();
  const saleChannel = useSaleChannel();
  const forms = use(StepFormsContext);

  return async (values: FieldValues) => {
    if (currentUser?.banned_at || offer.user.banned_at) {
      showToast({ type: 'error', title: t('pleaseContactSupport') });
      return;
    }

    if (stepsValues.route) requirePickupAhead(stepsValues.route);
    const summary = (step === BookRideSteps.Payment ? stepsValues.summary : values) as SummaryStepValues;
    requireConfirmedInsurance(summary, { ride, offer });
    await requireSeenDelivery({ ...seenDelivery, t });
    if (getPaidInsurance(offer)) await saveInsuredPerson({ stepValues: summary, rideId, t });

    if (isPaymentNeeded(offer)) {
      const paymentStepValues = values as PaymentStepValues;
      const forgetCard = () => forms.get(BookRideSteps.Payment)?.setValue('creditCard.newCreditCard', {});
      const payment = await attemptPayment({ rideId, offer, t, paymentStepValues, saleChannel, forgetCard });
      if (payment) endWith('RideTransaction', { rideId, offerId, ...payment });
    } else {
      const bookedOffer = await completeWithoutPayment({ rideId, offer, t });
      const newestRide = QUERIES_GETTERS.rides.getCachedRide(rideId);
      if (newestRide) await handleRideBooked({ rideId, offerId, ride: newestRide, offer: bookedOffer });
      endWith('RideBookedWithoutPayment', { rideId, offerId });
    }
  };
}

/**
 * The records with the addresses and days that the owner has seen in the summary. The payment step does not show
 * addresses and days: for this step, return the records with which it opened.
 */
function useSeenDelivery() {
  const { step } = useStepNavigation();
  const { offer, deliveryInfos } = useBookRideStack();
  const [atOpening] = useState({ offer, deliveryInfos });
  const seen = { offer: useSeen(offer), deliveryInfos: useSeen(deliveryInfos) };
  return step === BookRideSteps.Payment ? atOpening : seen;
}

function BookRideBeforeContent({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { ride } = useBookRideStack();
  const navigation = useNavigation();

  const goBack = () => {
    // While a payment is under way, the earlier steps cannot be changed: leave the wizard.
    if (previousSteps.length === 0 || ride.state === 'waiting_for_payment') navigation.getParent()?.goBack();
    else goToPreviousStep();
  };

  return (
    <StepHeader
      label={
        <ScreenHeaderTitle variant="heading2" animated>
          {ride.title}
        </ScreenHeaderTitle>
      }
      showGoBackTouchable
      onGoBackTouchablePress={goBack}
    />
  );
}

/** The kind of device, which the provider of instalments asks for. */
function useSaleChannel(): SaleChannel {
  const isTablet = useIsTablet();
  if (operatingSystem === 'ios') return isTablet ? 'Ipad' : 'IPhone';
  return isTablet ? 'AndroidTablet' : 'AndroidSmartPhone';
}
