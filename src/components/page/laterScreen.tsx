import { ErrorMonitoring } from '@/core/errorMonitoring';
import { type ComponentType, useEffect, useState } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { Loading } from '../buttons/Loading';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box } from '../primitives/Box';
import { FailedRead } from './FailedRead';

/** Most screens load within this time, in milliseconds, and so never show a spinner. */
const TIME_BEFORE_SPINNER = 300;

/**
 * A lazily loaded screen: phones evaluate its code when it first opens and so start faster, and browsers load it as a
 * separate file. `laterScreen(() => import('@/screens/rides/RideScreen'), 'RideScreen')`
 */
export function laterScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  let loadedScreen: ComponentType | undefined;

  return function LaterScreen() {
    const [Screen, setScreen] = useState(() => loadedScreen);
    const [error, setError] = useState<Error>();

    useEffect(() => {
      if (Screen || error) return;
      load().then(
        (module) => {
          loadedScreen = module[name];
          setScreen(() => module[name]);
        },
        (reason) => {
          ErrorMonitoring.exception(reason);
          setError(reason);
        },
      );
    }, [Screen, error]);

    if (Screen) return <Screen />;
    return (
      <Box flex={1} justifyContent="center" padding="m" backgroundColor="background">
        {error ? (
          <FailedRead error={error} refetch={() => setError(undefined)} />
        ) : (
          <AnimatedBox entering={FadeIn.delay(TIME_BEFORE_SPINNER)}>
            <Loading />
          </AnimatedBox>
        )}
      </Box>
    );
  };
}
