import { loadLaterParts } from '@/core/laterParts';
import { lazy, Suspense } from 'react';
import { TransitionEndListener } from '../transitionEnd';

const LoadedConnectedStack = lazy(async () => ({ default: (await loadLaterParts()).ConnectedStack }));

/** The signed-in screens are most of the app; a browser loads them while somebody signs in. */
export function ConnectedStack() {
  return (
    <TransitionEndListener>
      <Suspense fallback={null}>
        <LoadedConnectedStack />
      </Suspense>
    </TransitionEndListener>
  );
}
