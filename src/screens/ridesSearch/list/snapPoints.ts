import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import type { Theme } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { QUERIES_PAPER_DEFAULT_HEIGHT } from '../store/createRidesSearchStore';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

export const BOTTOM_MODAL_HANDLE_HEIGHT = 24;
export const RIDES_SEARCH_LIST_PADDING_TOP = 'm';
export const RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM = 'm';

interface SnapPointsArguments {
  containerHeight: number;
  queriesPaperHeight: number;
  theme: Pick<Theme, 'spacing'>;
}

/** Returns the sheet's two heights: one line, and everything below the criteria. */
function getRidesSearchListBottomModalSnapPoints({
  containerHeight,
  queriesPaperHeight,
  theme: { spacing },
}: SnapPointsArguments) {
  return {
    minSnapPoint:
      BOTTOM_MODAL_HANDLE_HEIGHT +
      spacing[RIDES_SEARCH_LIST_PADDING_TOP] +
      getLineHeight(FONTS_SIZES.bodyLarge) +
      spacing[RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM],
    // Add the height of the sheet's handle, which the criteria cover while the list is expanded.
    maxSnapPoint: containerHeight - queriesPaperHeight + BOTTOM_MODAL_HANDLE_HEIGHT,
  };
}

export function useRidesSearchListBottomModalSnapPoints() {
  const theme = useTheme();
  const { bodyHeight = QUERIES_PAPER_DEFAULT_HEIGHT, queriesPaperHeight } = useRidesSearchStore(
    pick('bodyHeight', 'queriesPaperHeight'),
  );
  return getRidesSearchListBottomModalSnapPoints({ containerHeight: bodyHeight, queriesPaperHeight, theme });
}
