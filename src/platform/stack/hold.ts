import { useDeferredValue, useSyncExternalStore } from 'react';

const holds = new Set<object>();
const listeners = new Set<() => void>();

export const areScreensHeld = () => holds.size > 0;
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * While the action runs, the user stays on the screens that show: no press, swipe, tab or link leads away from them.
 * Requests end by themselves, and with them the hold.
 */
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

/** For what looks different meanwhile. What is done at once leaves no time for a press, and shows nothing. */
export function useAreScreensHeld(): boolean {
  return useDeferredValue(useSyncExternalStore(subscribe, areScreensHeld));
}

/** Runs at once, or as soon as the screens are let go. */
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
