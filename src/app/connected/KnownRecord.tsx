import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';
import type { ReactElement } from 'react';

interface ScreenLayoutProps {
  route: { params?: object };
  children: ReactElement;
}

/** What a link has to name, for the screens that show it. */
const IDS = ['rideId', 'conversationId'];

/** Answers links whose record cannot be read from them, so that every screen behind has its ids. */
export function KnownRecord({ route: { params = {} }, children }: ScreenLayoutProps) {
  const isUnknown = Object.entries(params).some(([name, id]) => IDS.includes(name) && id === undefined);
  if (!isUnknown) return children;

  return (
    <Box flex={1} justifyContent="center" backgroundColor="background">
      <IllustratedError />
    </Box>
  );
}
