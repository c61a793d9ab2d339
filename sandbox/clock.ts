const frenchDayFormat = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Paris', dateStyle: 'short' });
const frenchOffsetFormat = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Paris',
  timeZoneName: 'longOffset',
});

/** The marketplace's time: real time plus an offset that test controls set. */
export class Clock {
  #offset = 0;

  now(): Date {
    return new Date(Date.now() + this.#offset);
  }

  moveTo(moment: Date): void {
    this.#offset = moment.getTime() - Date.now();
  }

  /** Runs `act` with the clock set to `moment`. */
  runAt(moment: Date, act: () => void): void {
    const offset = this.#offset;
    this.moveTo(moment);
    try {
      act();
    } finally {
      this.#offset = offset;
    }
  }

  reset(): void {
    this.#offset = 0;
  }
}

/** The day in France, "yyyy-MM-dd". */
export function toFrenchDay(moment: Date): string {
  return frenchDayFormat.format(moment);
}

/** A date-time with the French UTC offset, so that it begins with the French day: "2026-03-05T00:00:00+01:00". */
export function toFrenchDateTime(day: string, time: string): string {
  const offset = frenchOffsetFormat.format(new Date(`${day}T${time}+01:00`)).slice(-6);
  return `${day}T${time}${offset}`;
}

export function addDays(day: string, count: number): string {
  const moment = new Date(`${day}T12:00:00Z`);
  moment.setUTCDate(moment.getUTCDate() + count);
  return moment.toISOString().slice(0, 10);
}

export function countDays(from: string, to: string): number {
  return (Date.parse(to) - Date.parse(from)) / (24 * 3600 * 1000);
}

/** The same day of another month, or the last day of a month that is too short. */
export function addMonths(day: string, count: number): string {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const moment = new Date(Date.UTC(year, month + count, 0));
  moment.setUTCDate(Math.min(date, moment.getUTCDate()));
  return moment.toISOString().slice(0, 10);
}

export function endOfMonth(day: string): string {
  return addMonths(`${day.slice(0, 7)}-31`, 0);
}
