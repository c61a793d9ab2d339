import type { RouteOf } from '@/app/routes';
import { useRide } from '@/queries/useRide';
import { useRoute } from '@react-navigation/native';
import { OutcomeLayout } from './OutcomeLayout';
import { RideCheckoutSuccess } from './RideCheckoutResult';

export function RideBookedWithoutPaymentScreen() {
  const { rideId, offerId } = useRoute<RouteOf<'RideBookedWithoutPayment'>>().params;
  const { data: ride } = useRide({ rideId });
  return (
    <OutcomeLayout title={ride?.title}>
      <RideCheckoutSuccess rideId={rideId} offerId={offerId} />
    </OutcomeLayout>
  );
}
