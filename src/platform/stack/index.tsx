import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { operatingSystem } from '../system';
import { createPlatformStackNavigator } from './navigator';
import { type OpeningRule, returnToOpenScreens, stayWhileHeld, withRules } from './openingRules';

export { DO_SCREENS_MOVE } from './navigator';

/** Screens render their own headers, and have the system's default transition. */
const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
};

/** Use this for every stack of the app: `navigate` returns to open screens, and `holdScreensDuring` works. */
export function createStackNavigator<Routes extends ParamListBase>() {
  const { Navigator: PlatformNavigator, ...parts } = createPlatformStackNavigator<Routes>();

  function Navigator({
    openingRules = [],
    UNSTABLE_router: changeRouter,
    ...props
  }: ComponentProps<typeof PlatformNavigator> & {
    /** How this stack opens screens in its own way. */
    openingRules?: OpeningRule<StackNavigationState<Routes>>[];
  }) {
    const applyRules = withRules(stayWhileHeld, ...openingRules, returnToOpenScreens);
    return (
      <PlatformNavigator
        screenOptions={SCREEN_OPTIONS}
        {...props}
        UNSTABLE_router={(router) => applyRules({ ...router, ...changeRouter?.(router) })}
      />
    );
  }
  return { ...parts, Navigator };
}
