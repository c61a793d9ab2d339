import { loadLaterParts } from '@/core/laterParts';
import { lazy, Suspense } from 'react';

const LoadedSessionWatchers = lazy(async () => ({ default: (await loadLaterParts()).SessionWatchers }));

/** They come with the signed-in screens; a visitor does without. */
export function SessionWatchers() {
  return (
    <Suspense fallback={null}>
      <LoadedSessionWatchers />
    </Suspense>
  );
}
