import { View, type ViewProps, type ViewStyle } from 'react-native';

export interface LayerProps extends ViewProps {
  /** Whether another layer lies on top. Touches, keys and screen readers then skip this one. */
  isCovered: boolean;
  /** Whether the layer is covered completely, so that it need not be painted. */
  isOutOfSight?: boolean;
  /** Whether the layer takes the focus when it mounts. */
  takesFocus?: boolean;
}

/** One of several views that lie over each other. */
export function Layer({
  isCovered,
  // Ignored on phones, where the native stack detaches covered screens by itself.
  isOutOfSight: _isOutOfSight,
  takesFocus: _takesFocus,
  ...props
}: LayerProps) {
  return <View aria-hidden={isCovered} {...props} {...(isCovered && { pointerEvents: 'none' })} />;
}

/** The style of views with content outside their bounds that must not be scrolled into view. */
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
