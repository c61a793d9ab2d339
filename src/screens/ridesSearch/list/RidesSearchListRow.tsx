import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { RidesSearchListItem } from '@/components/rides/RidesSearchListItem';
import { AnalyticsEventType } from '@/core/analytics';
import { logRideEvent } from '@/screens/rides/logRideEvent';
import { useNavigation } from '@react-navigation/native';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

export function RidesSearchListRow({ ride }: { ride: Ride }) {
  const navigation = useNavigation();
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);

  const openRide = () => {
    logRideEvent(AnalyticsEventType.RideClick, ride);
    navigation.navigate('Ride', { rideId: ride.id });
  };

  return (
    <PressableHighlight
      // While the list is closed its rides lie below the edge of the screen.
      disabled={!isListExpanded}
      aria-hidden={!isListExpanded}
      borderRadius="sToM"
      marginHorizontal="m"
      marginBottom="m"
      onPress={openRide}
    >
      <RidesSearchListItem ride={ride} />
    </PressableHighlight>
  );
}
