import { RefreshButton } from '@/components/lists/RefreshButton';
import { useRefresh } from '@/components/lists/useListRefresh';
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { usePullMovesSheet } from '@/components/sheets/packageInternals';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import {
  ListHeaderSaveSearchButton,
  type SaveSearchControl,
  type useSaveSearchButton,
} from './SaveSearchButtons';
import { RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM } from './snapPoints';
import { TotalRidesCount } from './TotalRidesCount';

interface RidesSearchListHeaderProps {
  save: SaveSearchControl;
  saveButton: ReturnType<typeof useSaveSearchButton>;
}

/** The line above the rides. It can drag the sheet, whose handle is covered while the list is expanded. */
export function RidesSearchListHeader({ save, saveButton }: RidesSearchListHeaderProps) {
  const setPullMovesSheet = usePullMovesSheet();
  const { totalCount, error, query } = useRidesSearchDataContext();
  const hasFailed = totalCount === undefined && error !== null;
  const refresh = useRefresh(query);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      // Fix the height of this line, because the collapsed sheet is exactly as high.
      height={getLineHeight(FONTS_SIZES.bodyLarge)}
      paddingHorizontal="m"
      marginBottom={RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM}
      onTouchStart={() => setPullMovesSheet(true)}
    >
      <TotalRidesCount />
      {!hasFailed && (
        <Box flex={1} alignItems="flex-end">
          <ListHeaderSaveSearchButton isShown={saveButton === 'header'} {...save} />
        </Box>
      )}
      {totalCount !== undefined && (
        // Hide the refresh button under the sticky save button, which would cover it.
        <Fade isShown={saveButton !== 'sticky'} marginLeft="s">
          <RefreshButton isRefreshing={query.isFetching && !query.isFetchingNextPage} onRefresh={refresh} />
        </Fade>
      )}
    </Box>
  );
}
