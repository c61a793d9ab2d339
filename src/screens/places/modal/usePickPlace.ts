import type { RouteOf } from '@/app/routes';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { Place } from '../deliveryPoints';

/** Hands the chosen place to whoever opened the search, and closes it. */
export function usePickPlace(): (place: Place) => void {
  const navigation = useNavigation();
  const { onSelect } = useRoute<RouteOf<'GeocodingModal'>>().params;

  return (place) => {
    // A second press, or a position that comes late, would close the screen below.
    if (!navigation.isFocused()) return;
    onSelect(place);
    navigation.goBack();
  };
}
