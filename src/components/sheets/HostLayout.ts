import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { useLayoutEffect } from 'react';

/** In browsers all hosts begin with one and the same record of their size; this gives the host around it its own. */
export function HostLayout() {
  const { containerLayoutState } = useBottomSheetModalInternal();
  useLayoutEffect(() => containerLayoutState.set((layout) => ({ ...layout })), [containerLayoutState]);
  return null;
}
