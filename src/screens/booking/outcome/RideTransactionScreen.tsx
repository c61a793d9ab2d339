import { apiClient } from '@/api/apiClient';
import type { PaymentStatus } from '@/api/enumerations/payments';
import type { Offer } from '@/api/records/offer';
import type { PayInStatus } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import type { RouteOf } from '@/app/routes';
import { Loading } from '@/components/buttons/Loading';
import { Text } from '@/components/primitives/Text';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { QUERIES_GETTERS } from '@/queries/getters';
import { invalidate } from '@/queries/invalidate';
import { queryRideOffer } from '@/queries/useRideOffer';
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { forgetOpenPayment } from '../payment/openPayment';
import { handleRideBooked } from './handleRideBooked';
import { OutcomeLayout } from './OutcomeLayout';
import { RideCheckoutFail, RideCheckoutSuccess } from './RideCheckoutResult';
import { transformTransactionsToPaymentStatus } from './transformTransactionsToPaymentStatus';

/** Polls the server until a payment has succeeded, and shows its state. */
export function RideTransactionScreen() {
  const { usedPaymentMethod, ...payment } = useRoute<RouteOf<'RideTransaction'>>().params;
  const { rideId, offerId } = payment;
  const isFocused = useIsFocused();
  const { data: payIns } = usePaymentStatus({ ...payment, isPolling: isFocused });
  const status = transformTransactionsToPaymentStatus(payIns);

  // Keep the ride and the offer that the wizard has loaded: the cache may drop them while the bank decides.
  const [ride] = useState(() => QUERIES_GETTERS.rides.getCachedRide(rideId));
  const [offer] = useState(() => QUERIES_GETTERS.offers.getCachedOffer({ rideId, offerId }));
  const isPaid = status === 'succeeded';
  const recordBooking = useEffectEvent(() => {
    if (!isPaid) return;
    // After a restart of the app, the ride and the offer are not cached yet: refetch what other screens have loaded
    // meanwhile.
    if (!ride || !offer) return void invalidate();
    void Analytics.logEvent(AnalyticsEventType.PaymentSuccess);
    void handleRideBooked({ rideId, offerId, ride, offer });
  });
  useEffect(() => recordBooking(), [isPaid]);
  // The next start of the app opens this screen again, unless the user knows the outcome or has left.
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', forgetOpenPayment), [navigation]);
  useEffect(() => {
    if (status !== 'created') forgetOpenPayment();
  }, [status]);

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

const POLLING_INTERVAL = 1000;

export const USE_PAYMENT_STATUS_QUERY_KEY = 'USE_PAYMENT_STATUS';

interface PaymentArguments {
  rideId: number;
  offerId: number;
  transactionIds: string[];
}

export async function queryPaymentStatus({
  transactionIds,
  t,
  ...offer
}: PaymentArguments & WithTranslation): Promise<PayInStatus[]> {
  log('queryPaymentStatus', 'Fetching payment status...', transactionIds);
  if (transactionIds.length === 0) {
    return [{ status: getStatusFromOffer(await queryRideOffer({ ...offer, t })) }];
  }
  const statuses = unwrap(await apiClient.endpoints.transactions.getPaymentStatus({ transactionIds }), t);
  log('queryPaymentStatus', 'Received payment status.');
  return statuses;
}

/** Returns the status of a payment whose ids are unknown because the answer to the charge was lost. */
function getStatusFromOffer({ state }: Offer): PaymentStatus {
  if (state === 'waiting_for_payment') return 'created';
  return state === 'accepted' ? 'succeeded' : 'failed';
}

/** Polls once a second until the payment has succeeded, also after failures. */
function usePaymentStatus({ isPolling, ...payment }: PaymentArguments & { isPolling: boolean }) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_PAYMENT_STATUS_QUERY_KEY, payment],
    queryFn: () => queryPaymentStatus({ ...payment, t }),
    enabled: isPolling,
    retry: true,
    retryDelay: waitingTime(POLLING_INTERVAL),
    refetchInterval: ({ state }) =>
      transformTransactionsToPaymentStatus(state.data) !== 'succeeded' && waitingTime(POLLING_INTERVAL),
  });
}
