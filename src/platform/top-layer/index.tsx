import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { operatingSystem } from '../system';
import type { TopLayerProps } from './types';

/** Lies over everything, the modal screens of iOS included. */
export function TopLayer({ children }: TopLayerProps) {
  const layer = <View style={StyleSheet.absoluteFill}>{children}</View>;
  return operatingSystem === 'ios' ? <FullWindowOverlay>{layer}</FullWindowOverlay> : layer;
}
