import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import type { SheetLayoutProps } from './types';
import { useSheetInsets } from './useSheetInsets';

/** As tall as what it shows. */
export function RegularBottomModal({ children, withPadding, snapPoints, ...props }: SheetLayoutProps) {
  const insets = useSheetInsets(withPadding);
  return (
    <BottomSheetModal snapPoints={snapPoints} enableDynamicSizing={!snapPoints} {...props}>
      <BottomSheetView style={[styles.fill, insets]}>{children}</BottomSheetView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
