import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { SheetContent } from './SheetContent';
import type { SheetLayoutProps } from './types';

const SNAP_POINTS = ['50%', '90%'];

interface ScrollableBottomModalProps extends SheetLayoutProps {
  StickyHeaderComponent?: ReactElement;
}

export function ScrollableBottomModal({
  children,
  contentProps,
  snapPoints = SNAP_POINTS,
  StickyHeaderComponent,
  ...props
}: ScrollableBottomModalProps) {
  return (
    <BottomSheet snapPoints={snapPoints} enableDynamicSizing={false} {...props}>
      <SheetContent {...contentProps}>
        {StickyHeaderComponent}
        <BottomSheetScrollView style={styles.fill}>{children}</BottomSheetScrollView>
      </SheetContent>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
