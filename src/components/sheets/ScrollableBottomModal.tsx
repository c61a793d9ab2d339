import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../primitives/Box';
import type { SheetLayoutProps } from './types';
import { useSheetInsets } from './useSheetInsets';

const SNAP_POINTS = ['50%', '90%'];

interface ScrollableBottomModalProps extends SheetLayoutProps {
  StickyHeaderComponent?: ReactElement;
}

export function ScrollableBottomModal({
  children,
  withPadding,
  snapPoints = SNAP_POINTS,
  StickyHeaderComponent,
  ...props
}: ScrollableBottomModalProps) {
  const insets = useSheetInsets(withPadding);
  return (
    <BottomSheetModal snapPoints={snapPoints} enableDynamicSizing={false} {...props}>
      <Box flexGrow={1} flexShrink={1} style={insets}>
        {StickyHeaderComponent}
        <BottomSheetScrollView style={styles.fill}>{children}</BottomSheetScrollView>
      </Box>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
