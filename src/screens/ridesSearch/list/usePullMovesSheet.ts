import { useBottomSheetInternal } from '@gorhom/bottom-sheet';

/** Decides whether pulling down the top of the expanded list moves the sheet or refreshes the list. */
export function usePullMovesSheet(): (movesSheet: boolean) => void {
  const { animatedScrollableState } = useBottomSheetInternal();
  return (movesSheet) => animatedScrollableState.set((state) => ({ ...state, refreshable: !movesSheet }));
}
