import type { ReactElement } from 'react';
import { IllustratedError } from '../buttons/IllustratedError';
import { Loading } from '../buttons/Loading';
import { Box } from '../primitives/Box';

interface FetchState {
  isLoading: boolean;
  error: unknown;
  showGoBackButton?: boolean;
}

/** What a screen shows in place of its content while its data loads or after that failed, if anything. */
export function useFetchStateElements({
  isLoading,
  error,
  showGoBackButton,
}: FetchState): ReactElement | null {
  if (!isLoading && !error) return null;
  return (
    <Box flex={1} justifyContent="center" padding="m">
      {isLoading ? (
        <Loading testID="loading" />
      ) : (
        <IllustratedError testID="error" showGoBackButton={showGoBackButton} />
      )}
    </Box>
  );
}
