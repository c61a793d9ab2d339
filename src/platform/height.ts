import type { View } from 'react-native';

/** The height of a mounted view, for use in a layout effect, before `onLayout` fires. */
export function getHeight(view: View): number {
  let height = 0;
  view.measure((_x, _y, _width, measuredHeight) => {
    height = measuredHeight;
  });
  return height;
}
