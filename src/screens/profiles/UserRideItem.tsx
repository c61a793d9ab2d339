import type { StackNavigation } from '@/app/routes';
import type { Ride } from '@/api/records/ride';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { RidesSearchListItem } from '@/components/rides/RidesSearchListItem';
import { useNavigation } from '@react-navigation/native';

interface UserRideItemProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  ride: Ride;
}

/** A card of one of the user's published rides, which opens the ride's page. */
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
