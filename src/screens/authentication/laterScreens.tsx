import { Loading } from '@/components/buttons/Loading';
import { Box } from '@/components/primitives/Box';
import { createLaterComponent } from '@/core/laterParts';
import { Suspense } from 'react';

/** The sign-in screen can do without these; a browser loads them while it shows. */
export const RegisterStack = createLaterScreen('RegisterStack');
export const ResetPasswordScreen = createLaterScreen('ResetPasswordScreen');

function createLaterScreen(name: 'RegisterStack' | 'ResetPasswordScreen') {
  const LoadedScreen = createLaterComponent(name);

  return function LaterScreen() {
    return (
      <Suspense fallback={<LoadingScreen />}>
        <LoadedScreen />
      </Suspense>
    );
  };
}

function LoadingScreen() {
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="background">
      <Loading />
    </Box>
  );
}
