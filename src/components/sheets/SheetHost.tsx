import { Layer } from '@/platform/layers';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CoverScreensContext } from './CoverScreensContext';

/** Shows the sheets of everything below it, and whatever else covers the screen. */
export function SheetHost({ children }: { children: ReactNode }) {
  const [covers, setCovers] = useState(0);
  // Sheets call it in an effect.
  const coverScreens = useCallback(() => {
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  }, []);

  return (
    <CoverScreensContext value={coverScreens}>
      <BottomSheetModalProvider>
        <Layer isCovered={covers > 0} style={styles.fill}>
          {children}
        </Layer>
        <PortalHost name="root" />
      </BottomSheetModalProvider>
    </CoverScreensContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
