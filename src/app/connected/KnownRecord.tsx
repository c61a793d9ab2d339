import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';
import type { ReactElement } from 'react';

interface ScreenLayoutProps {
  route: { params?: object };
  children: ReactElement;
}

/** The parameters without which no screen can load its record. */
const IDS = ['rideId', 'conversationId'];

/** Shows an error if a link contains no valid id, so that no screen renders without its ids. */
export function KnownRecord({ route: { params = {} }, children }: ScreenLayoutProps) {
  const isUnknown = Object.entries(params).some(([name, id]) => IDS.includes(name) && id === undefined);
  if (!isUnknown) return children;

  return (
    <Box flex={1} justifyContent="center" backgroundColor="background">
      <IllustratedError />
    </Box>
  );
}
