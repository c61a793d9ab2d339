import { Box } from '@/components/primitives/Box';
import { applicationStore } from '@/core/applicationStore';
import { useEffect } from 'react';
import { WelcomeSlideShow } from './WelcomeSlideShow';

/** Shown once, right after the registration. */
export function WelcomeScreen() {
  useEffect(() => {
    applicationStore.getState().setShowWelcomeScreen(false);
  }, []);

  return (
    <Box flex={1} backgroundColor="background">
      <WelcomeSlideShow />
    </Box>
  );
}
