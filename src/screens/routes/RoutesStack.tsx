import type { RoutesStackRoutes } from '@/app/routes';
import { EmptyScreen } from '@/components/page/EmptyScreen';
import { createStackNavigator } from '@/platform/stack';
import { operatingSystem } from '@/platform/system';

const { Navigator, Screen } = createStackNavigator<RoutesStackRoutes>();

/** The tab of the saved routes. */
export function RoutesStack() {
  return (
    <Navigator
      initialRouteName="Routes"
      screenOptions={{
        headerShown: false,
        animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
      }}
    >
      <Screen name="Routes" component={EmptyScreen} />
      <Screen name="RouteRidesSearch" component={EmptyScreen} />
    </Navigator>
  );
}
