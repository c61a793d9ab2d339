import { Loading } from '@/components/buttons/Loading';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';

/** Says that more rides are coming, or why they are not. */
export function LoadingFooter() {
  const { hasNextPage, isFetchNextPageError, error, fetchNextPage } = useRidesSearchDataContext();
  if (!hasNextPage) return null;
  return (
    <Box alignItems="center" marginTop="l" marginBottom="xl">
      {isFetchNextPageError && error && fetchNextPage ? (
        <FailedRead error={error} refetch={fetchNextPage} />
      ) : (
        <Loading />
      )}
    </Box>
  );
}
