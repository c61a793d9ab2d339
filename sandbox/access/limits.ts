import { tooManyTries } from '../refusals';
import type { Store } from '../store/store';

interface Limit {
  count: number;
  minutes: number;
}

const LIMITS = {
  textMessages: { count: 5, minutes: 10 },
  wrongPasswords: { count: 10, minutes: 10 },
  wrongDeliveryCodes: { count: 10, minutes: 60 },
  phoneChecks: { count: 20, minutes: 1 },
} satisfies Record<string, Limit>;

type LimitName = keyof typeof LIMITS;

/** Refuses with 429 once the recent tries of a person or e-mail address (`subject`) have reached the limit. */
export function checkLimit(store: Store, name: LimitName, subject: string | number): void {
  if (recentTries(store, name, subject).length >= LIMITS[name].count) throw tooManyTries();
}

export function countTry(store: Store, name: LimitName, subject: string | number): void {
  const now = store.clock.now().getTime();
  store.tries.set(`${name} ${subject}`, [...recentTries(store, name, subject), now]);
}

/** Runs `attempt` and counts it as a try only if it throws. */
export function limitFailures<Result>(
  store: Store,
  name: LimitName,
  subject: string | number,
  attempt: () => Result,
): Result {
  checkLimit(store, name, subject);
  try {
    return attempt();
  } catch (error) {
    countTry(store, name, subject);
    throw error;
  }
}

function recentTries(store: Store, name: LimitName, subject: string | number): number[] {
  const now = store.clock.now().getTime();
  const start = now - LIMITS[name].minutes * 60_000;
  return (store.tries.get(`${name} ${subject}`) ?? []).filter((moment) => moment > start && moment <= now);
}
