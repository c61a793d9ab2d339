import { useCallback, useState } from 'react';

/** Returns a boolean, then the functions that set it to true, to false, to a given value, and that toggle it. */
export function useCallbackOpen(initial = false) {
  const [isOpen, set] = useState(initial);
  // Memoise these two functions, which callers have as dependencies of effects.
  const open = useCallback(() => set(true), []);
  const close = useCallback(() => set(false), []);
  const toggle = () => set(!isOpen);

  return [isOpen, open, close, set, toggle] as const;
}
