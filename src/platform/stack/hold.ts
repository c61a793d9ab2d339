import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { useDeferredValue, useSyncExternalStore } from 'react';

const holds = new Set<object>();
const listeners = new Set<() => void>();

const areScreensHeld = () => holds.size > 0;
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

/**
 * The ways that a hand or a link takes. What the app itself puts in a screen's place comes all the same, and a swipe has
 * happened by the time it is told: screens that are held offer none.
 */
const WAYS = ['NAVIGATE', 'PUSH', 'GO_BACK', 'POP_TO', 'POP_TO_TOP', 'JUMP_TO'];

export function stayWhileHeld<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Router<State, Action> {
  return {
    ...router,
    getStateForAction: (state, action, options) =>
      areScreensHeld() && WAYS.includes(action.type)
        ? state
        : router.getStateForAction(state, action, options),
  };
}
