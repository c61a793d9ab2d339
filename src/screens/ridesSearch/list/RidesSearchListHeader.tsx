import { Box } from '@/components/primitives/Box';
import { RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM } from './snapPoints';
import { TotalRidesCount } from './TotalRidesCount';

export function RidesSearchListHeader() {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      marginBottom={RIDES_SEARCH_LIST_HEADER_MARGIN_BOTTOM}
    >
      <TotalRidesCount />
    </Box>
  );
}
