import type { RouteOf, StackNavigation } from '@/app/routes';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { useNavigation, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { RideContext } from './RideContext';
import { ShareRideAction } from './ShareRideAction';

/** Stays whatever becomes of the page below: there is always a way back. */
export function RideHeader() {
  const { ride } = use(RideContext);
  const { fromPublishRide } = useRoute<RouteOf<'Ride'>>().params;
  const navigation = useNavigation<StackNavigation>();
  // Not into the publishing wizard, and not out of the app.
  const goesToOwnRides = fromPublishRide === true || !navigation.canGoBack();

  const goBack = () => {
    if (goesToOwnRides) navigation.replace('ConnectedBottomTab', { screen: 'UserRelatedRides', params: {} });
    else navigation.goBack();
  };
  useHardwareBackPress(() => {
    if (goesToOwnRides) goBack();
    return goesToOwnRides;
  });

  return (
    <ScreenHeader
      showGoBackTouchable
      onGoBackTouchablePress={goBack}
      label={
        <ScreenHeaderTitle animated variant="heading2" numberOfLines={2}>
          {ride?.title}
        </ScreenHeaderTitle>
      }
    >
      {ride && <ShareRideAction />}
    </ScreenHeader>
  );
}
