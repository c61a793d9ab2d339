import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { MeasuredView } from './MeasuredView';
import { SheetContent } from './SheetContent';
import type { SheetLayoutProps } from './types';

/** As tall as what it shows. */
export function RegularBottomModal({ children, contentProps, snapPoints, ...props }: SheetLayoutProps) {
  return (
    <BottomSheet snapPoints={snapPoints} enableDynamicSizing={!snapPoints} {...props}>
      <BottomSheetView style={styles.fill}>
        <MeasuredView measures="contentHeight" style={styles.fill}>
          <SheetContent {...contentProps}>{children}</SheetContent>
        </MeasuredView>
      </BottomSheetView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
