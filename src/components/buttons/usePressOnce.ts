import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

export type PressHandler = (event: GestureResponderEvent) => unknown;

/** Leaves out presses that come while the action of an earlier one is still running. */
export function usePressOnce<Details extends unknown[]>(action: (...details: Details) => unknown) {
  const isRunning = useRef(false);

  return (...details: Details) => {
    if (isRunning.current) return;

    const outcome = action(...details);
    if (!isPromise(outcome)) return;

    isRunning.current = true;
    void outcome.finally(() => {
      isRunning.current = false;
    });
  };
}

function isPromise(outcome: unknown): outcome is Promise<unknown> {
  return typeof (outcome as Promise<unknown> | undefined)?.finally === 'function';
}
