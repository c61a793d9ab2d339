import { RefreshButton } from '@/components/lists/RefreshButton';
import { useRefresh } from '@/components/lists/useListRefresh';
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { usePullMovesSheet } from '@/components/sheets/sheetInternals';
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

/** While the list is expanded the handle lies out of reach, and this line moves the sheet. */
export function RidesSearchListHeader({ save, saveButton }: RidesSearchListHeaderProps) {
  const setPullMovesSheet = usePullMovesSheet();
  const { totalCount, error, query } = useRidesSearchDataContext();
  const hasFailed = totalCount === undefined && error !== null;
  const refresh = useRefresh(query);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      // Whatever it holds: the closed list shows just this line.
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
        // It would lie below the button that takes over.
        <Fade isShown={saveButton !== 'sticky'} marginLeft="s">
          <RefreshButton isRefreshing={query.isFetching && !query.isFetchingNextPage} onRefresh={refresh} />
        </Fade>
      )}
    </Box>
  );
}
