import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefreshControlProps, ScrollViewProps } from 'react-native';

/** Lets one movement of the finger scroll the list and drag the sheet around it. */
export function renderSheetScrollView({ refreshControl, children, ...props }: ScrollViewProps) {
  const { refreshing, onRefresh } = (refreshControl?.props ?? {}) as Partial<RefreshControlProps>;
  // The sheet must know that pulling the list down at its top is for the list; its types leave that out.
  const refreshProps = { refreshControl, refreshing, onRefresh };
  return (
    <BottomSheetScrollView {...props} {...refreshProps}>
      {children}
    </BottomSheetScrollView>
  );
}
