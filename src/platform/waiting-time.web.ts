const factor = Number(window.localStorage.getItem('waiting-time-factor') ?? 1);

/** `localStorage['waiting-time-factor'] = 0.1` shortens retries, pauses and animations ten times, for browser tests. */
export function waitingTime(milliseconds: number): number {
  return milliseconds * factor;
}
