import { Box } from '@/components/primitives/Box';
import { holdBackButton } from '@/platform/back-button/hold';
import { TopLayer } from '@/platform/top-layer';
import { focusManager } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

/**
 * Lies over the whole app while it cannot be used, and leaves what lies below as it was: a tunnel on the way must not
 * cost anybody what they have typed.
 */
export function Cover({ children }: { children: ReactNode }) {
  useEffect(() => {
    Keyboard.dismiss();
    return holdBackButton();
  }, []);
  // Refreshes what is stale, as coming back to the app does.
  useEffect(() => () => focusManager.onFocus(), []);

  return (
    <TopLayer isModal>
      <Box
        alignItems="center"
        justifyContent="center"
        padding="l"
        backgroundColor="background"
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Box>
    </TopLayer>
  );
}
