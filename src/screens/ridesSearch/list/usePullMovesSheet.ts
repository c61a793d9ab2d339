import { useBottomSheetInternal } from '@gorhom/bottom-sheet';

/** Decides whether pulling down the top of the expanded list moves the sheet or refreshes the list. */
export function usePullMovesSheet(): (movesSheet: boolean) => void {
  const { animatedScrollableState } = useBottomSheetInternal();
  return (movesSheet) =>
    // Where the sheet keeps it, along with how far a list that may be moving has scrolled.
    animatedScrollableState.modify((state) => {
      'worklet';
      state.refreshable = !movesSheet;
      return state;
    });
}
