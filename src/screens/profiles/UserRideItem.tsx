import type { StackNavigation } from '@/app/routes';
import type { Ride } from '@/api/records/ride';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { RidesSearchListItem } from '@/components/rides/RidesSearchListItem';
import { useNavigation } from '@react-navigation/native';

interface UserRideItemProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  ride: Ride;
}

/** A ride that waits for a carrier, as a way to its page. */
export function UserRideItem({ ride, ...props }: UserRideItemProps) {
  const navigation = useNavigation<StackNavigation>();
  return (
    <PressableHighlight
      borderRadius="sToM"
      onPress={() => navigation.navigate('Ride', { rideId: ride.id })}
      {...props}
    >
      <RidesSearchListItem ride={ride} />
    </PressableHighlight>
  );
}
