import { Loading } from '@/components/buttons/Loading';
import { Box } from '@/components/primitives/Box';
import { loadLaterParts } from '@/core/laterParts';
import { lazy, Suspense } from 'react';

/** The sign-in screen can do without these; a browser loads them while it shows. */
export const RegisterStack = createLaterScreen('RegisterStack');
export const ResetPasswordScreen = createLaterScreen('ResetPasswordScreen');

function createLaterScreen(name: 'RegisterStack' | 'ResetPasswordScreen') {
  const LoadedScreen = lazy(async () => ({ default: (await loadLaterParts())[name] }));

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
