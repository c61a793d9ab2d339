import {
  createNavigatorFactory,
  StackActions,
  StackRouter,
  useNavigationBuilder,
  useTheme,
  type NavigationHelpers,
  type NavigationState,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchEscapeKey } from '../escape-key';
import { Layer } from '../layers';

const TRANSPARENT_PRESENTATIONS = ['transparentModal', 'containedTransparentModal'];

/**
 * Replaces the native stack in browsers. It emits "transitionEnd" like the native one, and closes modal screens with
 * the Escape key instead of a swipe. It has no headers, because the app renders its own.
 */
function BrowserStackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    Record<string, () => void>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  const { colors } = useTheme();

  const topKey = state.routes[state.index]?.key;
  // Emit in a layout effect, so that content that waits for this event is in the screen's first frame.
  useLayoutEffect(() => {
    navigation.emit({ type: 'transitionEnd', data: { closing: false }, target: topKey });
  }, [navigation, topKey]);
  useEffect(() => returnToFirstScreenOnTabPress(navigation), [navigation]);

  const { presentation, gestureEnabled = true } = (topKey && descriptors[topKey]?.options) || {};
  const closesByEscape = presentation === 'modal' && gestureEnabled;
  useEffect(
    () => (closesByEscape ? watchEscapeKey(() => navigation.goBack()) : undefined),
    [closesByEscape, navigation, topKey],
  );

  return render(
    <View style={styles.fill}>
      {state.routes.map(({ key }, index) => {
        const isTop = index === state.index;
        return (
          <Layer
            key={key}
            isCovered={!isTop}
            isOutOfSight={!isTop && !isSeenThrough(state, descriptors, index)}
            style={[
              StyleSheet.absoluteFill,
              !isTransparent(descriptors[key]?.options) && { backgroundColor: colors.background },
            ]}
          >
            {descriptors[key]?.render()}
          </Layer>
        );
      })}
    </View>,
  );
}

type StackNavigation = NavigationHelpers<ParamListBase> & {
  /** Adds a listener to the tab around the stack, if there is one. */
  addListener?: (type: 'tabPress', listener: () => void) => () => void;
};

/** A press on the current tab returns to its first screen, as in the native stack. */
function returnToFirstScreenOnTabPress(navigation: StackNavigation) {
  return navigation.addListener?.('tabPress', () => {
    const { index, key } = navigation.getState();
    if (navigation.isFocused() && index > 0) {
      navigation.dispatch({ ...StackActions.popToTop(), target: key });
    }
  });
}

function isTransparent(options: NativeStackNavigationOptions | undefined): boolean {
  return TRANSPARENT_PRESENTATIONS.includes(options?.presentation ?? '');
}

/** Whether all screens above the one at `index` are transparent. */
function isSeenThrough(
  { routes, index: top }: NavigationState,
  descriptors: Record<string, { options: NativeStackNavigationOptions }>,
  index: number,
): boolean {
  return routes.slice(index + 1, top + 1).every(({ key }) => isTransparent(descriptors[key]?.options));
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

// Both stacks take the same routes and options, so this one has the type of the native one.
export const createPlatformStackNavigator = createNavigatorFactory(
  BrowserStackNavigator,
) as unknown as typeof createNativeStackNavigator;

export const DO_SCREENS_MOVE: boolean = false;
