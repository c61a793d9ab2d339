import type { IsStrayPress } from './double-press';

let lastPressed: unknown;

export const isStrayPress: IsStrayPress = ({ currentTarget, nativeEvent }) => {
  const isSecond = nativeEvent instanceof MouseEvent && nativeEvent.detail === 2;
  const isStray = isSecond && currentTarget !== lastPressed;
  lastPressed = currentTarget;
  return isStray;
};
