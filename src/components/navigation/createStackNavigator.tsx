import { createPlatformStackNavigator } from '@/platform/stack';
import {
  type OpeningRule,
  returnToOpenScreens,
  stayWhileHeld,
  withRules,
} from '@/platform/stack/openingRules';
import { operatingSystem } from '@/platform/system';
import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { ScreenBoundary } from '../page/ErrorBoundary';

/** Screens render their own headers, and open with the usual transition of the system. */
const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: operatingSystem === 'android' ? 'fade_from_bottom' : 'default',
};

/**
 * Use this for every stack of the app: `navigate` returns to open screens, `holdScreensDuring` works, and an error while
 * a screen renders stays within that screen. A `screenLayout` of a `Group` would replace the error boundary.
 */
export function createStackNavigator<Routes extends ParamListBase>() {
  const { Navigator: PlatformNavigator, ...parts } = createPlatformStackNavigator<Routes>();

  function Navigator({
    openingRules = [],
    UNSTABLE_router: changeRouter,
    screenLayout: layOut = ({ children }) => children,
    ...props
  }: ComponentProps<typeof PlatformNavigator> & {
    /** Router rules for screens that this stack opens in a special way. */
    openingRules?: OpeningRule<StackNavigationState<Routes>>[];
  }) {
    const applyRules = withRules(stayWhileHeld, ...openingRules, returnToOpenScreens);
    return (
      <PlatformNavigator
        screenOptions={SCREEN_OPTIONS}
        screenLayout={(screen) => <ScreenBoundary>{layOut(screen)}</ScreenBoundary>}
        {...props}
        UNSTABLE_router={(router) => applyRules({ ...router, ...changeRouter?.(router) })}
      />
    );
  }
  return { ...parts, Navigator };
}
