import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

export type PressHandler = (event: GestureResponderEvent) => unknown;

/** Leaves out presses that come while the action of an earlier one is still running. */
export function usePressOnce(action: PressHandler) {
  const isRunning = useRef(false);

  return (event: GestureResponderEvent) => {
    if (isRunning.current) return;

    const outcome = action(event);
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
