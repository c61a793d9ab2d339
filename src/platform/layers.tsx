import { View, type ViewProps, type ViewStyle } from 'react-native';

export interface LayerProps extends ViewProps {
  /** Whether something lies over the layer: fingers, keys and screen readers then pass it by. */
  isCovered: boolean;
  /** Whether nothing of the layer shows: it need not be drawn. */
  isOutOfSight?: boolean;
  /** Whether the layer takes the keyboard's focus when it appears. */
  takesFocus?: boolean;
}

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
