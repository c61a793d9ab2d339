import { BOTTOM_TAB_HEIGHT } from '@/components/navigation/bottomTabHeight';
import type { Theme } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRidesSearchListBottomModalSnapPoints } from '../list/snapPoints';
import type { RidesSearchState } from '../store/createRidesSearchStore';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** The height of the sheet with the rides of a shared pin. */
const RIDES_CLUSTER_MODAL_HEIGHT = 290;
/** The height of the cards over the map. */
export const MAP_RIDES_LIST_HEIGHT = 175;

type Focus = Pick<RidesSearchState, 'focusedRideInfos'> & { theme: Pick<Theme, 'spacing'> };

/** Leaves room for the criteria over the map. With a focused ride these are hidden, but its northern pin needs room. */
function getMapTopPadding({
  focusedRideInfos,
  queriesPaperHeight,
  topInset,
  theme: { spacing },
}: Focus & { queriesPaperHeight: number; topInset: number }): number {
  return focusedRideInfos ? topInset + spacing.xlToXxl : queriesPaperHeight + spacing.xl;
}

function getMapBottomPadding({
  focusedRideInfos,
  minSnapPoint,
  theme: { spacing },
}: Focus & { minSnapPoint: number }): number {
  if (!focusedRideInfos) return minSnapPoint + spacing.xlToXxl;
  return focusedRideInfos.isInCluster
    ? BOTTOM_TAB_HEIGHT + RIDES_CLUSTER_MODAL_HEIGHT + spacing.s
    : MAP_RIDES_LIST_HEIGHT + spacing.m + spacing.xlToXxl;
}

/** Returns the margins of the map that other elements may cover. */
export function useMapPaddings() {
  const theme = useTheme();
  const { top: topInset } = useSafeAreaInsets();
  const { minSnapPoint } = useRidesSearchListBottomModalSnapPoints();
  const { focusedRideInfos, queriesPaperHeight } = useRidesSearchStore(
    pick('focusedRideInfos', 'queriesPaperHeight'),
  );
  return {
    top: getMapTopPadding({ focusedRideInfos, queriesPaperHeight, topInset, theme }),
    right: theme.spacing.xxl,
    bottom: getMapBottomPadding({ focusedRideInfos, minSnapPoint, theme }),
    left: theme.spacing.xxl,
  };
}
