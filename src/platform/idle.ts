/** Runs work that nobody waits for once the app has nothing better to do; the result forgets it. */
export function whenIdle(work: () => void): () => void {
  const handle = requestIdleCallback(work);
  return () => cancelIdleCallback(handle);
}
