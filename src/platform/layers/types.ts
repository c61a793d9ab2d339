import type { ViewProps } from 'react-native';

export interface LayerProps extends ViewProps {
  /** Whether something lies over the layer: fingers, keys and screen readers then pass it by. */
  isCovered: boolean;
  /** Whether nothing of the layer shows: it need not be drawn. */
  isOutOfSight?: boolean;
  /** Whether the layer takes the keyboard's focus when it appears. */
  takesFocus?: boolean;
}
