import { Box } from '@/components/primitives/Box';
import { holdBackButton } from '@/platform/back-button/hold';
import { TopLayer } from '@/platform/top-layer';
import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

/**
 * Lies over the whole app while it cannot be used, and leaves what lies below as it was: a tunnel on the way must not
 * cost anybody what they have typed.
 */
export function Cover({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();

  useEffect(() => {
    Keyboard.dismiss();
    return holdBackButton();
  }, []);
  useEffect(() => () => void queryClient.refetchQueries({ type: 'active', stale: true }), [queryClient]);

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
