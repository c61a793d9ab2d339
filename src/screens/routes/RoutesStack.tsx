import type { RoutesStackRoutes } from '@/app/routes';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { Box } from '@/components/primitives/Box';
import { RidesSearch } from '../ridesSearch/RidesSearchScreen';
import { RoutesScreen } from './RoutesScreen';

const { Navigator, Screen } = createStackNavigator<RoutesStackRoutes>();

/** The tab with the alerts of a carrier. */
export function RoutesStack() {
  return (
    <Navigator initialRouteName="Routes">
      <Screen name="Routes" component={RoutesScreen} />
      <Screen
        name="RouteRidesSearch"
        component={RouteRidesSearchScreen}
        // From iOS 26 on, a swipe anywhere on the screen would go back, also one that moves the map.
        options={{ fullScreenGestureEnabled: false }}
      />
    </Navigator>
  );
}

/** The search for the rides of one alert. */
function RouteRidesSearchScreen() {
  return (
    <Box flex={1} backgroundColor="background">
      <RidesSearch />
    </Box>
  );
}
