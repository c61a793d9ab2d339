import { createLaterComponent } from '@/core/laterParts';
import { Suspense } from 'react';

const LoadedSessionWatchers = createLaterComponent('SessionWatchers');

/** They come with the signed-in screens; a visitor does without. */
export function SessionWatchers() {
  return (
    <Suspense fallback={null}>
      <LoadedSessionWatchers />
    </Suspense>
  );
}
