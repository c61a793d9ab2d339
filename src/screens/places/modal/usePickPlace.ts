import type { RouteOf } from '@/app/routes';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { Place } from '../deliveryPoints';

/** Passes the chosen place to `onSelect` and closes the search. */
export function usePickPlace(): (place: Place) => void {
  const navigation = useNavigation();
  const { onSelect } = useRoute<RouteOf<'GeocodingModal'>>().params;

  return (place) => {
    // After a second press or a late position, the modal has closed already: `goBack` would close the screen below.
    if (!navigation.isFocused()) return;
    onSelect(place);
    navigation.goBack();
  };
}
