import { View } from 'react-native';
import type { LayerProps } from './types';

/** One of several views that lie over each other. */
export function Layer({ isCovered, takesFocus: _takesFocus, ...props }: LayerProps) {
  return <View aria-hidden={isCovered} {...props} {...(isCovered && { pointerEvents: 'none' })} />;
}
