import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createStackNavigator } from '@/platform/stack';
import { operatingSystem } from '@/platform/system';
import { DeveloperStack } from '../developer/DeveloperStack';
import { CurrentUserProfileScreen } from './CurrentUserProfileScreen';

const { Navigator, Screen } = createStackNavigator<{
  CurrentUserProfile: undefined;
  DeveloperStack: undefined;
}>();

/** The "Menu" tab. */
export function CurrentUserProfileStack() {
  return (
    <Navigator
      initialRouteName="CurrentUserProfile"
      screenOptions={{
        headerShown: false,
        animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
      }}
    >
      <Screen name="CurrentUserProfile" component={CurrentUserProfileScreen} />
      {ENVIRONMENT_VARIABLES.env !== 'production' && (
        <Screen name="DeveloperStack" component={DeveloperStack} />
      )}
    </Navigator>
  );
}
