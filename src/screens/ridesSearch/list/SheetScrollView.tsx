import { usePullMovesSheet } from '@/components/sheets/packageInternals';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

/** Lets one gesture scroll the list and drag the sheet around it. */
export function SheetScrollView({ refreshControl, children, ...props }: ScrollViewProps) {
  const setPullMovesSheet = usePullMovesSheet();
  const { refreshing, onRefresh } = (refreshControl?.props ?? {}) as Partial<RefreshControlProps>;
  const propsWithoutTypes = {
    // With these, the sheet leaves a pull at the top of the list to the refresh control.
    refreshControl,
    refreshing,
    onRefresh,
    // The capture phase comes first: a touch on `RidesSearchListHeader` can then set the opposite.
    onTouchStartCapture: () => setPullMovesSheet(false),
  };
  return (
    <BottomSheetScrollView {...props} {...propsWithoutTypes}>
      {children}
    </BottomSheetScrollView>
  );
}
