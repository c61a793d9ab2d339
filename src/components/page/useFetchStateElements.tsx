import type { ReactElement } from 'react';
import { Loading } from '../buttons/Loading';
import { Box } from '../primitives/Box';
import { FailedRead } from './FailedRead';

interface FetchState {
  isLoading: boolean;
  error: unknown;
  refetch: () => unknown;
  /** Shows the error's own message in place of the general one. */
  showReason?: boolean;
  showGoBackButton?: boolean;
}

/** The spinner or error that a screen shows in place of its content; null once the data has loaded. */
export function useFetchStateElements({
  isLoading,
  error,
  refetch,
  showReason = false,
  showGoBackButton,
}: FetchState): ReactElement | null {
  if (!isLoading && !error) return null;
  return (
    <Box flex={1} justifyContent="center" padding="m">
      {isLoading ? (
        <Loading testID="loading" />
      ) : (
        <FailedRead
          testID="error"
          size="screen"
          error={showReason && error instanceof Error ? error : undefined}
          refetch={refetch}
          showGoBackButton={showGoBackButton}
        />
      )}
    </Box>
  );
}
