import type { GestureResponderEvent, HostInstance } from 'react-native';

/**
 * Whether a press is the second one of a double press, but on another element than the first, because the first press
 * has put a new element in its place.
 */
export type IsStrayPress = (event: GestureResponderEvent) => boolean;

/** The longest time, in milliseconds, and distance, in points, between the two presses of a double press. */
const DOUBLE_PRESS = { time: 400, distance: 40 };

let last: { element: HostInstance; pageX: number; pageY: number; timestamp: number } | undefined;

/** The element of the last press, where screen readers return after a sheet has closed. */
export const getLastPressed = () => last?.element;

/** Screens take touches while they move in, and so do those below a screen that moves out. */
export const isStrayPress: IsStrayPress = ({ currentTarget, nativeEvent }) => {
  // A press by a screen reader has neither time nor place. The comparisons are then false.
  const { pageX, pageY, timestamp } = nativeEvent;
  const isStray =
    last !== undefined &&
    currentTarget !== last.element &&
    timestamp - last.timestamp < DOUBLE_PRESS.time &&
    Math.hypot(pageX - last.pageX, pageY - last.pageY) < DOUBLE_PRESS.distance;
  // Keep the first press, so that the third one of three quick presses is ignored too.
  if (!isStray) last = { element: currentTarget, pageX, pageY, timestamp };
  return isStray;
};
