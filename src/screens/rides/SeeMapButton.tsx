import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { openDirections } from '@/components/page/openUrl';
import { useToast } from '@/components/toast/useToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import type { RideEnd } from './deliveryInfos/types';
import { useRidePage } from './RideContext';

/** Opens the phone's map app with directions during a delivery, and a map within the app before. */
export function SeeMapButton(props: ButtonProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.seeMap' });
  const { ride, deliveryInfos } = useRidePage();
  const { showToast } = useToast();
  const navigation = useNavigation();
  const isRideInProgress = ride.state === 'in_progress';
  const logClick = () => Analytics.logEvent(AnalyticsEventType.RideSeeMapClick, { isRideInProgress });

  const seeMap = async () => {
    if (!isRideInProgress) {
      navigation.navigate('RideItinerary', { rideId: ride.id });
      return logClick();
    }

    await logClick();
    const [from, to] = [getPlace('from', ride, deliveryInfos), getPlace('to', ride, deliveryInfos)];
    if (from === to) {
      return showToast({
        type: 'error',
        title: t('sameLocations.title'),
        subTitle: t('sameLocations.content'),
      });
    }
    try {
      await openDirections({ from, to });
    } catch {
      // Do not report the error itself, which may contain the addresses.
      ErrorMonitoring.message('Could not open map in SeeMapButton.');
    }
  };

  return (
    <Button variant="contained" onPress={seeMap} {...props}>
      {t('buttonLabel')}
    </Button>
  );
}

function getPlace(kind: RideEnd, ride: Ride, deliveryInfos: RideDeliveryInfos | undefined): string {
  const parts = deliveryInfos
    ? [
        deliveryInfos[`${kind}_address`],
        deliveryInfos[`${kind}_postal_code`],
        deliveryInfos[`${kind}_city`],
        deliveryInfos[`${kind}_country`],
      ]
    : [ride[`${kind}_address_postal_code`], ride[`${kind}_address_city`]];
  return parts.filter(Boolean).join(' ');
}
