import type { RouteOf } from '@/app/routes';
import { Loading } from '@/components/buttons/Loading';
import { Text } from '@/components/primitives/Text';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { useRide } from '@/queries/useRide';
import { useRideOffer } from '@/queries/useRideOffer';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { handleRideBooked } from './handleRideBooked';
import { OutcomeLayout } from './OutcomeLayout';
import { RideCheckoutFail, RideCheckoutSuccess } from './RideCheckoutResult';
import { transformTransactionsToPaymentStatus } from './transformTransactionsToPaymentStatus';
import { usePaymentStatus } from './usePaymentStatus';

/** Follows a payment until the server has decided. */
export function RideTransactionScreen() {
  const { usedPaymentMethod, ...payment } = useRoute<RouteOf<'RideTransaction'>>().params;
  const { rideId, offerId } = payment;
  const isFocused = useIsFocused();
  const { data: payIns } = usePaymentStatus({ ...payment, isPolling: isFocused });
  const status = transformTransactionsToPaymentStatus(payIns);

  const { data: ride } = useRide({ rideId });
  const { data: offer } = useRideOffer({ rideId, offerId });
  const isBooked = status === 'succeeded' && ride !== undefined && offer !== undefined;
  const recordBooking = useEffectEvent(() => {
    if (!isBooked) return;
    void Analytics.logEvent(AnalyticsEventType.PaymentSuccess);
    void handleRideBooked({ rideId, offerId, ride, offer });
  });
  useEffect(() => recordBooking(), [isBooked]);

  return (
    <OutcomeLayout title={ride?.title}>
      {status === 'created' ? (
        <AwaitingPaymentStatus />
      ) : status === 'succeeded' ? (
        <RideCheckoutSuccess
          rideId={rideId}
          offerId={offerId}
          usedPaymentMethod={usedPaymentMethod}
          withPayment
        />
      ) : (
        <RideCheckoutFail rideId={rideId} offerId={offerId} />
      )}
    </OutcomeLayout>
  );
}

function AwaitingPaymentStatus() {
  const { t } = useTranslation('transactions', {
    keyPrefix: 'genericTransactionScreen.awaitingPaymentStatus',
  });
  return (
    <>
      <Loading />
      <Text role="status" variant="bodyLarge" textAlign="center" marginTop="l">
        {t('content')}
      </Text>
    </>
  );
}
