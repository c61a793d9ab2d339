import { StyleSheet, View } from 'react-native';
import type { TopLayerProps } from './types';

export function TopLayer({ children }: TopLayerProps) {
  return <View style={StyleSheet.absoluteFill}>{children}</View>;
}
