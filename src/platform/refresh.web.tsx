import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';

/** The distance after which releasing the finger refreshes, in points. */
const REFRESH_DISTANCE = 70;
const INDICATOR_SIZE = 36;

/** React Native's `RefreshControl` does nothing in browsers, where pulling reloads the whole page. */
export function PullControl({
  refreshing,
  onRefresh,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const start = useRef<number | null>(null);
  /** The current `distance`, which `handleEnd` needs before the last move has rendered. */
  const lastDistance = useRef(0);
  const [distance, setDistance] = useState(0);

  const showDistance = (next: number) => {
    lastDistance.current = next;
    setDistance(next);
  };
  const handleStart = (event: GestureResponderEvent) => {
    const [scroller] = getElement(event).children;
    start.current = scroller?.scrollTop === 0 ? getTouchedHeight(event) : null;
  };
  const handleMove = (event: GestureResponderEvent) => {
    if (start.current === null) return;
    showDistance(Math.min(Math.max(getTouchedHeight(event) - start.current, 0), REFRESH_DISTANCE));
  };
  const handleEnd = () => {
    if (lastDistance.current === REFRESH_DISTANCE && !refreshing) onRefresh?.();
    showDistance(0);
  };

  const shownDistance = refreshing ? REFRESH_DISTANCE : distance;
  return (
    <View
      style={style}
      onTouchStart={handleStart}
      onTouchMove={handleMove}
      onTouchEnd={handleEnd}
      onTouchCancel={() => showDistance(0)}
    >
      {children}
      {shownDistance > 0 && (
        <View
          pointerEvents="none"
          style={[
            styles.indicator,
            { top: shownDistance - INDICATOR_SIZE, opacity: shownDistance / REFRESH_DISTANCE },
          ]}
        >
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

export const needsRefreshButton: boolean = true;

/**
 * Returns the height of the finger relative to the view: a view that moves with the finger, as in a sheet, is not being
 * pulled.
 */
function getTouchedHeight(event: GestureResponderEvent): number {
  const [touch] = event.nativeEvent.touches;
  return (touch?.pageY ?? 0) - getElement(event).getBoundingClientRect().top;
}

function getElement({ currentTarget }: GestureResponderEvent): Element {
  return currentTarget as unknown as Element;
}

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    width: INDICATOR_SIZE,
    height: INDICATOR_SIZE,
    justifyContent: 'center',
    borderRadius: INDICATOR_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
});
