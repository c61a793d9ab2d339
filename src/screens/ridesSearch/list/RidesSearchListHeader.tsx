import { RefreshButton } from '@/components/lists/RefreshButton';
import { useRefresh } from '@/components/lists/useListRefresh';
import { Box } from '@/components/primitives/Box';
import { usePullMovesSheet } from '@/components/sheets/sheetInternals';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { ListHeaderSaveSearchButton } from './SaveSearchButtons';
import { RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM } from './snapPoints';
import { TotalRidesCount } from './TotalRidesCount';

/** While the list is expanded the handle lies out of reach, and this line moves the sheet. */
export function RidesSearchListHeader() {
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
      {/* What the alert's button opens outlives a search that fails. */}
      <Box flex={1} alignItems="flex-end" style={hasFailed && { display: 'none' }}>
        <ListHeaderSaveSearchButton />
      </Box>
      {totalCount !== undefined && (
        <RefreshButton
          isRefreshing={query.isFetching && !query.isFetchingNextPage}
          onRefresh={refresh}
          marginLeft="s"
        />
      )}
    </Box>
  );
}
