import { NavigationContainerRefContext } from '@react-navigation/native';
import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, View, type ViewProps, type ViewStyle } from 'react-native';
import { getLastPressed } from './double-press';

export interface LayerProps extends ViewProps {
  /** Whether another layer lies on top. Touches, keys and screen readers then skip this one. */
  isCovered: boolean;
  /** Whether the layer is covered completely, so that it need not be painted. */
  isOutOfSight?: boolean;
  /** Whether the layer takes the focus when it mounts. */
  takesFocus?: boolean;
  /** What screen readers read out first when the layer takes the focus. */
  title?: RefObject<HostInstance | null>;
  /** Whether screen readers return to where they were when the layer is uncovered. In browsers, each layer does so. */
  keepsPlace?: boolean;
}

/** One of several views that lie over each other. */
export function Layer({
  isCovered,
  // Ignored on phones, where the native stack detaches covered screens by itself.
  isOutOfSight: _isOutOfSight,
  takesFocus = false,
  title,
  keepsPlace = false,
  ...props
}: LayerProps) {
  const view = useRef<View>(null);
  useSpokenOnce(takesFocus, () => title?.current ?? view.current);
  const findPlace = usePlace(keepsPlace && isCovered);
  useSpokenOnce(keepsPlace && !isCovered, findPlace);
  return (
    <View
      ref={view}
      // If it could collapse, the native view would exist only while the layer is covered. Whenever a native view
      // appears or disappears, its content leaves the window for a moment, which closes the keyboard and restarts
      // native stacks and maps.
      collapsable={false}
      aria-hidden={isCovered}
      {...props}
      {...(isCovered && { pointerEvents: 'none' })}
    />
  );
}

/** Screen readers find an element only after the layers have stopped moving. In milliseconds. */
const TIME_TO_SETTLE = 500;

/** Leads screen readers to an element once the condition is true. */
function useSpokenOnce(condition: boolean, findElement: () => HostInstance | null | undefined) {
  const speak = useEffectEvent(() => {
    const element = findElement();
    if (element) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
  });
  useEffect(() => {
    const timer = condition ? setTimeout(() => speak(), TIME_TO_SETTLE) : undefined;
    return () => clearTimeout(timer);
  }, [condition]);
}

/** Returns a function that finds the element whose press has covered the layer. */
function usePlace(isCovered: boolean) {
  const navigation = use(NavigationContainerRefContext);
  const place = useRef<{ element?: HostInstance; screen?: string }>(undefined);
  const remember = useEffectEvent(() => {
    // A press in a sheet may close it and open the next one: keep the press that has opened the first sheet.
    if (!place.current)
      place.current = { element: getLastPressed(), screen: navigation?.getCurrentRoute()?.key };
  });
  useEffect(() => {
    if (isCovered) remember();
  }, [isCovered]);

  return () => {
    const { element, screen } = place.current ?? {};
    place.current = undefined;
    // A press in a sheet may have opened another screen.
    return screen === navigation?.getCurrentRoute()?.key ? element : undefined;
  };
}

/** The style of views with content outside their bounds that must not be scrolled into view. */
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
