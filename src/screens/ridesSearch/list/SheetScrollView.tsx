import { usePullMovesSheet } from '@/components/sheets/packageInternals';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

/** Lets one gesture scroll the list and drag the sheet around it. */
export function SheetScrollView({ refreshControl, children, ...props }: ScrollViewProps) {
  const setPullMovesSheet = usePullMovesSheet();
  const { refreshing, onRefresh } = (refreshControl?.props ?? {}) as Partial<RefreshControlProps>;
  const propsWithoutTypes = {
    // These properties make the sheet leave a pull at the top of the list to the refresh control.
    refreshControl,
    refreshing,
    onRefresh,
    // Use the capture phase, which comes first: a touch on `RidesSearchListHeader` then makes the pull move the sheet
    // after all.
    onTouchStartCapture: () => setPullMovesSheet(false),
  };
  return (
    <BottomSheetScrollView {...props} {...propsWithoutTypes}>
      {children}
    </BottomSheetScrollView>
  );
}
