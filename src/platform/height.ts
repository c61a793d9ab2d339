import type { View } from 'react-native';

/** How high a view is that has just been drawn, the same to the point as "onLayout" tells later. */
export function getHeight(view: View): number {
  let height = 0;
  view.measure((_x, _y, _width, measuredHeight) => {
    height = measuredHeight;
  });
  return height;
}
