import { useCallback, useState } from 'react';

/** A boolean with, in this order, what sets it true, sets it false, sets it to a value, and flips it. */
export function useCallbackOpen(initial = false) {
  const [isOpen, set] = useState(initial);
  // Callers give these two to effects.
  const open = useCallback(() => set(true), []);
  const close = useCallback(() => set(false), []);
  const toggle = () => set(!isOpen);

  return [isOpen, open, close, set, toggle] as const;
}
