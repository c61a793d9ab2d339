import { View, type ViewStyle } from 'react-native';
import type { LayerProps } from './types';

/** One of several views that lie over each other. */
export function Layer({
  isCovered,
  // The phones' navigators take such screens off the display themselves.
  isOutOfSight: _isOutOfSight,
  takesFocus: _takesFocus,
  ...props
}: LayerProps) {
  return <View aria-hidden={isCovered} {...props} {...(isCovered && { pointerEvents: 'none' })} />;
}

/** For frames whose content may lie outside and must not be scrolled into view. */
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
