import { createLaterComponent } from '@/core/laterParts';
import { Suspense } from 'react';
import { TransitionEndListener } from '../transitionEnd';

const LoadedConnectedStack = createLaterComponent('ConnectedStack');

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
