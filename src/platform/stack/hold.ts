import { useDeferredValue, useSyncExternalStore } from 'react';

const holds = new Set<object>();
const listeners = new Set<() => void>();

export const areScreensHeld = () => holds.size > 0;
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** While the action runs, no press, swipe, tab or link leaves the current screens. */
export async function holdScreensDuring<Result>(action: () => Promise<Result>): Promise<Result> {
  const hold = {};
  holds.add(hold);
  listeners.forEach((listener) => listener());
  try {
    return await action();
  } finally {
    holds.delete(hold);
    listeners.forEach((listener) => listener());
  }
}

/**
 * Whether to disable buttons and gestures that leave the screen. The value is deferred, so that an action that ends at
 * once does not make the buttons flicker.
 */
export function useAreScreensHeld(): boolean {
  return useDeferredValue(useSyncExternalStore(subscribe, areScreensHeld));
}

/** Runs the function now, or when the last hold ends. */
export function onceScreensAreFree(run: () => void): void {
  if (!areScreensHeld()) {
    run();
    return;
  }
  const stopListening = subscribe(() => {
    if (areScreensHeld()) return;
    stopListening();
    run();
  });
}
