import type { RoutesStackRoutes } from '@/app/routes';
import { EmptyScreen } from '@/components/page/EmptyScreen';
import { createStackNavigator } from '@/platform/stack';

const { Navigator, Screen } = createStackNavigator<RoutesStackRoutes>();

/** The tab of the saved routes. */
export function RoutesStack() {
  return (
    <Navigator initialRouteName="Routes">
      <Screen name="Routes" component={EmptyScreen} />
      <Screen name="RouteRidesSearch" component={EmptyScreen} />
    </Navigator>
  );
}
