import { EmptyScreen } from '@/components/page/EmptyScreen';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useApplicationStore } from '@/core/applicationStore';
import { createStackNavigator } from '@/platform/stack';
import { ConversationScreen } from '@/screens/conversations/ConversationScreen';
import { GeocodingModalScreen } from '@/screens/places/modal/GeocodingModalScreen';
import { RideItineraryScreen } from '@/screens/rides/itinerary/RideItineraryScreen';
import { RideProposalsAndMatchingRoutesScreen } from '@/screens/rides/proposals/RideProposalsAndMatchingRoutesScreen';
import { RideScreen } from '@/screens/rides/RideScreen';
import { MainQueriesModalScreen } from '@/screens/ridesSearch/queriesModal/mainQueries/MainQueriesModalScreen';
import { WelcomeScreen } from '@/screens/welcome/WelcomeScreen';
import type { ConnectedStackRoutes } from '../routes';
import { Prompts } from './prompts/Prompts';
import { returnToTabs } from './returnToTabs';
import { ConnectedBottomTab } from './tabs/ConnectedBottomTab';

const { Navigator, Screen, Group } = createStackNavigator<ConnectedStackRoutes>();

/** Everything that a signed-in user sees, and what they must answer first. */
export function ConnectedStack() {
  const isTablet = useIsTablet();
  const showWelcomeScreen = useApplicationStore((state) => state.showWelcomeScreen);

  return (
    <OverlayHosts>
      <Prompts />
      <Navigator
        initialRouteName={showWelcomeScreen ? 'Welcome' : 'ConnectedBottomTab'}
        UNSTABLE_router={returnToTabs}
      >
        <Screen name="ConnectedBottomTab" component={ConnectedBottomTab} />
        <Screen name="Welcome" component={WelcomeScreen} />
        <Screen name="PublicUserProfile" component={EmptyScreen} />
        <Screen name="PublicUserRatings" component={EmptyScreen} />
        <Screen name="PublicUserRides" component={EmptyScreen} />
        <Screen name="PublicUserRoutes" component={EmptyScreen} />
        <Screen name="Ride" component={RideScreen} />
        <Screen name="BookRideStack" component={EmptyScreen} />
        <Screen name="RideNewProposal" component={EmptyScreen} />
        <Screen name="RideProposalsAndMatchingRoutes" component={RideProposalsAndMatchingRoutesScreen} />
        <Screen name="RideTransaction" component={EmptyScreen} />
        <Screen name="RideBookedWithoutPayment" component={EmptyScreen} />
        {!isTablet && <Screen name="Conversation" component={ConversationScreen} />}
        <Screen name="EditRideStack" component={EmptyScreen} />
        <Group screenOptions={{ presentation: 'modal' }}>
          <Screen name="GeocodingModal" component={GeocodingModalScreen} />
          <Screen name="RideObjectSuggestionsModal" component={EmptyScreen} />
          <Screen name="RouteQueriesModal" component={EmptyScreen} />
          <Screen name="RidesSearchFiltersQueriesModal" component={EmptyScreen} />
          <Screen name="RidesSearchMainQueriesModal" component={MainQueriesModalScreen} />
          <Screen name="RideItinerary" component={RideItineraryScreen} options={{ gestureEnabled: false }} />
        </Group>
      </Navigator>
    </OverlayHosts>
  );
}
