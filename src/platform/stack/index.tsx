import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { operatingSystem } from '../system';
import { stayWhileHeld } from './hold';
import { createPlatformStackNavigator } from './navigator';
import { returnToOpenScreens } from './returnToOpenScreens';

export { DO_SCREENS_MOVE } from './navigator';

/** The app draws its headers itself, and screens come as the system's own do. */
const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
};

type StackRouter = Router<StackNavigationState<ParamListBase>, NavigationAction>;

/** Every stack of the app: `navigate` returns to a screen that is already open. */
export function createStackNavigator<Routes extends ParamListBase>() {
  const { Navigator: PlatformNavigator, ...parts } = createPlatformStackNavigator<Routes>();

  function Navigator({ UNSTABLE_router: adapt, ...props }: ComponentProps<typeof PlatformNavigator>) {
    const adaptRouter = (original: StackRouter) => {
      const router = { ...original, ...returnToOpenScreens(original) };
      return stayWhileHeld({ ...router, ...adapt?.(router as never) });
    };
    return (
      <PlatformNavigator screenOptions={SCREEN_OPTIONS} {...props} UNSTABLE_router={adaptRouter as never} />
    );
  }
  return { ...parts, Navigator };
}
