/** Runs background work when the JS thread is idle. Returns a function that cancels it. */
export function whenIdle(work: () => void): () => void {
  const handle = requestIdleCallback(work);
  return () => cancelIdleCallback(handle);
}
