import { Layer } from '@/platform/layers';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** The screens of the other tabs lie behind the chosen one; keys and screen readers must not reach them there. */
export function TabLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Layer isCovered={!isFocused} style={styles.fill}>
      {children}
    </Layer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
