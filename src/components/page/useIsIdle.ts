import { whenIdle } from '@/platform/idle';
import { useEffect, useState, useSyncExternalStore } from 'react';

let isCovered = false;
const listeners = new Set<() => void>();

function setIsCovered(value: boolean): void {
  isCovered = value;
  for (const listener of listeners) listener();
}

/** While the logo lies over the app, work that nobody sees would only hold it there; returns what ends that. */
export function coverApp(): () => void {
  setIsCovered(true);
  return () => setIsCovered(false);
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** False until the app has drawn what its user waits for, and the user can see it. */
export function useIsIdle(): boolean {
  const isSeen = !useSyncExternalStore(subscribe, () => isCovered);
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => (isSeen ? whenIdle(() => setIsIdle(true)) : undefined), [isSeen]);
  return isIdle;
}
