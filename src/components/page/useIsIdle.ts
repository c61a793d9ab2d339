import { whenIdle } from '@/platform/idle';
import { useEffect, useState, useSyncExternalStore } from 'react';

let isCovered = false;
const listeners = new Set<() => void>();

function setIsCovered(value: boolean): void {
  isCovered = value;
  for (const listener of listeners) listener();
}

/**
 * Call this while the logo covers the app: `useIsIdle` then delays work that would only keep the logo there longer.
 * Returns a function that ends the delay.
 */
export function coverApp(): () => void {
  setIsCovered(true);
  return () => setIsCovered(false);
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** False until the app has rendered its first screen and the user can see it. Delay less urgent work until then. */
export function useIsIdle(): boolean {
  const isSeen = !useSyncExternalStore(subscribe, () => isCovered);
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => (isSeen ? whenIdle(() => setIsIdle(true)) : undefined), [isSeen]);
  return isIdle;
}
