const factor = Number(window.localStorage.getItem('waiting-time-factor') ?? 1);

/** With `localStorage['waiting-time-factor'] = 0.1`, everything takes a tenth of its time. */
export function waitingTime(milliseconds: number): number {
  return milliseconds * factor;
}
