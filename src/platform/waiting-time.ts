/** Wrap pauses, retry delays and animations in this, so that browser tests can shorten them. */
export function waitingTime(milliseconds: number): number {
  return milliseconds;
}
