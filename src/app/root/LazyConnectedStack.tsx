import { lazy, Suspense } from 'react';

const load = () => import('../connected/ConnectedStack');
const LoadedConnectedStack = lazy(async () => ({ default: (await load()).ConnectedStack }));

/** The signed-in screens are most of the app; they load on their own, ahead of need while somebody signs in. */
export function ConnectedStack() {
  return (
    <Suspense fallback={null}>
      <LoadedConnectedStack />
    </Suspense>
  );
}

export function prepareConnectedStack(): void {
  void load();
}
