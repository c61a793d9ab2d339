import type { ReactElement } from 'react';
import { Loading } from '../buttons/Loading';
import { Box } from '../primitives/Box';
import { FailedRead } from './FailedRead';

interface FetchState {
  isLoading: boolean;
  error: unknown;
  refetch: () => unknown;
  /** Shows the message of the error in place of the general text. */
  showReason?: boolean;
  showGoBackButton?: boolean;
}

/** What a screen shows in place of its content while its data loads or after that failed, if anything. */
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
