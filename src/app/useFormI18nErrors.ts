import { loadLaterParts } from '@/core/laterParts';
import { whenIdle } from '@/platform/idle';
import { useEffect } from 'react';

/** Once the first screen stands, brings the schema library with its French messages, and the rest of the app with it. */
export function useFormI18nErrors() {
  useEffect(
    () =>
      whenIdle(() => {
        // Whoever needs a part asks for it again, and tells the user when it cannot be had.
        loadLaterParts().catch(() => undefined);
      }),
    [],
  );
}
