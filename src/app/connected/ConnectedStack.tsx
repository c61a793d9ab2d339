import { operatingSystem } from '@/platform/system';
import { createStackNavigator } from '@/platform/stack';
import { ConnectedBottomTab } from './tabs/ConnectedBottomTab';

const { Navigator, Screen } = createStackNavigator<{ ConnectedBottomTab: undefined }>();

/** Everything that a signed-in user sees. */
export function ConnectedStack() {
  return (
    <Navigator
      screenOptions={{
        headerShown: false,
        animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
      }}
    >
      <Screen name="ConnectedBottomTab" component={ConnectedBottomTab} />
    </Navigator>
  );
}
