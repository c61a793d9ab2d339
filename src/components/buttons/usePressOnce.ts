import { use, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { RowContext } from '../actions/itemMemory';

export type PressHandler = (event: GestureResponderEvent) => unknown;

/** Ignores presses while the action of an earlier press is still running. */
export function usePressOnce<Details extends unknown[]>(action: (...details: Details) => unknown) {
  // List rows are recycled: the button must work for the new item while the action for the last one still runs.
  const itemKey = use(RowContext)?.itemKey;
  const busyItems = useRef(new Set<string | undefined>());

  return (...details: Details) => {
    if (busyItems.current.has(itemKey)) return;

    const outcome = action(...details);
    if (!isPromise(outcome)) return;

    busyItems.current.add(itemKey);
    void outcome.finally(() => busyItems.current.delete(itemKey));
  };
}

function isPromise(outcome: unknown): outcome is Promise<unknown> {
  return typeof (outcome as Promise<unknown> | undefined)?.finally === 'function';
}
