import type { IsStrayPress } from './double-press';

let lastPressed: unknown;

export const isStrayPress: IsStrayPress = ({ currentTarget, nativeEvent }) => {
  const isRepeated = nativeEvent instanceof MouseEvent && nativeEvent.detail > 1;
  const isStray = isRepeated && currentTarget !== lastPressed;
  if (!isStray) lastPressed = currentTarget;
  return isStray;
};
