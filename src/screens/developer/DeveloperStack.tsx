import { createStackNavigator } from '@/platform/stack';
import { operatingSystem } from '@/platform/system';
import { DeveloperScreen } from './DeveloperScreen';
import type { DeveloperRoutes } from './developerRoutes';
import { FormsScreen } from './forms/FormsScreen';
import { FormWizardScreen } from './forms/FormWizardScreen';
import { SheetsScreen } from './sheets/SheetsScreen';

const { Navigator, Screen } = createStackNavigator<DeveloperRoutes>();

/** A catalogue of the interface kit, for the people who build the app. */
export function DeveloperStack() {
  return (
    <Navigator
      initialRouteName="Developer"
      screenOptions={{
        headerShown: false,
        animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
      }}
    >
      <Screen name="Developer" component={DeveloperScreen} />
      <Screen name="Sheets" component={SheetsScreen} />
      <Screen name="Forms" component={FormsScreen} />
      <Screen name="FormWizard" component={FormWizardScreen} />
    </Navigator>
  );
}
