import { PublishRideType } from '@/core/store/publishingSlice';
import { useRoute } from '@react-navigation/native';
import { useGoToTab, type NavigationAction } from './useGoToTab';

/** Opens the publishing wizard, which goes on with the draft of the ride type if there is one. */
export function useGoToPublishRideHandlers(
  rideType: `${PublishRideType}` = PublishRideType.Regular,
  navigationAction?: NavigationAction,
) {
  const { name: fromScreen } = useRoute();
  const goToTab = useGoToTab(navigationAction);

  const onPress = () => goToTab({ screen: 'PublishRegularRideStack', params: { rideType, fromScreen } });
  return { onPress };
}
