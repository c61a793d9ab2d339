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
 * The phones' stack without their headers, which the app never shows. It tells when a screen has come or gone, as
 * phones do once their transition has ended. What a finger would swipe away, the Escape key closes.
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
  // At once, so that what waits for it is in the screen's first picture.
  useLayoutEffect(() => {
    navigation.emit({ type: 'transitionEnd', data: { closing: false }, target: topKey });
  }, [navigation, topKey]);
  useEffect(() => dropSecondClick(), [topKey]);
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

/** The time in which a browser takes two clicks for one double click. */
const DOUBLE_CLICK = 500;

/** On phones a second tap meets the transition; here it would press what the new screen has in the same place. */
function dropSecondClick() {
  const drop = (event: MouseEvent) => {
    if (event.detail < 2) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const stop = () => window.removeEventListener('click', drop, { capture: true });
  window.addEventListener('click', drop, { capture: true });
  const timer = setTimeout(stop, DOUBLE_CLICK);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

type StackNavigation = NavigationHelpers<ParamListBase> & {
  /** Of the tab around the stack, if there is one. */
  addListener?: (type: 'tabPress', listener: () => void) => () => void;
};

/** A press on the tab that is already open leads back to its first screen. */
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

/** Whether all screens above the one at the index let it show. */
function isSeenThrough(
  { routes, index: top }: NavigationState,
  descriptors: Record<string, { options: NativeStackNavigationOptions }>,
  index: number,
): boolean {
  return routes.slice(index + 1, top + 1).every(({ key }) => isTransparent(descriptors[key]?.options));
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

// Both stacks take the same routes and options; the types of the phones' one serve for both.
export const createPlatformStackNavigator = createNavigatorFactory(
  BrowserStackNavigator,
) as unknown as typeof createNativeStackNavigator;

export const DO_SCREENS_MOVE: boolean = false;
