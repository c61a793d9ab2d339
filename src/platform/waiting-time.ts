/** How long to wait for something that people wait for. */
export function waitingTime(milliseconds: number): number {
  return milliseconds;
}
