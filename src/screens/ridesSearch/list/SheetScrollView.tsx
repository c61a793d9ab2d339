import { usePullMovesSheet } from '@/components/sheets/sheetInternals';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

/** Lets one movement of the finger scroll the list and drag the sheet around it. */
export function SheetScrollView({ refreshControl, children, ...props }: ScrollViewProps) {
  const setPullMovesSheet = usePullMovesSheet();
  const { refreshing, onRefresh } = (refreshControl?.props ?? {}) as Partial<RefreshControlProps>;
  const propsWithoutTypes = {
    // The sheet must know that pulling the list down at its top is for the list.
    refreshControl,
    refreshing,
    onRefresh,
    // Comes before the line above the rides hears of the touch, which decides otherwise.
    onTouchStartCapture: () => setPullMovesSheet(false),
  };
  return (
    <BottomSheetScrollView {...props} {...propsWithoutTypes}>
      {children}
    </BottomSheetScrollView>
  );
}
