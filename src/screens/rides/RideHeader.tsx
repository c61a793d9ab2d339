import type { RouteOf, StackNavigation } from '@/app/routes';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { RideActionsHandle } from './changes/RideActionsHandle';
import { RideContext } from './RideContext';
import { ShareRideAction } from './ShareRideAction';

/** Stays whatever becomes of the page below: there is always a way back. */
export function RideHeader() {
  const { ride, offer } = use(RideContext);
  const { fromPublishRide } = useRoute<RouteOf<'Ride'>>().params;
  const navigation = useNavigation<StackNavigation>();

  /** Neither into the publishing wizard nor out of the app; tells whether there was cause for it. */
  const goToOwnRides = () => {
    if (!fromPublishRide && navigation.canGoBack()) return false;
    navigation.replace('ConnectedBottomTab', { screen: 'UserRelatedRides', params: {} });
    return true;
  };
  useHardwareBackPress(goToOwnRides);
  useEffect(() => {
    // A swipe would lead back as well.
    if (fromPublishRide) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, fromPublishRide]);

  return (
    <ScreenHeader
      showGoBackTouchable
      onGoBackTouchablePress={() => goToOwnRides() || navigation.goBack()}
      label={
        <ScreenHeaderTitle animated variant="heading2" numberOfLines={2}>
          {ride?.title}
        </ScreenHeaderTitle>
      }
    >
      {ride && <ShareRideAction />}
      <RideActionsHandle ride={ride} offer={offer} marginLeft="m" />
    </ScreenHeader>
  );
}
