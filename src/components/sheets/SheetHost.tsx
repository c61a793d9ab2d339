import { Layer } from '@/platform/layers';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HostLayout } from './HostLayout';
import { StackContext, type StackedLayer } from './StackContext';

/** Shows the sheets of everything below it, and whatever else covers the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<StackedLayer[]>([]);
  // Sheets call it in an effect.
  const addLayer = useCallback((layer: StackedLayer) => {
    setLayers((earlier) => [...earlier, layer]);
    return () => setLayers((current) => current.filter((other) => other !== layer));
  }, []);

  return (
    <StackContext value={{ layers, addLayer }}>
      <BottomSheetModalProvider>
        <HostLayout />
        <Layer isCovered={layers.some(({ covers }) => covers)} style={styles.fill}>
          {children}
        </Layer>
        <PortalHost name="root" />
      </BottomSheetModalProvider>
    </StackContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
