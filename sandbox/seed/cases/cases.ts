import type { Store } from '../../store/store';
import { prepay } from '../money';
import { seedPerson } from '../people';
import { seedRide } from '../rides';
import { playStory } from '../stories';
import { CARRIERS } from './carriers';
import type { CaseGroup } from './case';
import { ACCOUNTS } from './accounts';
import { ALERT_CASES } from './alerts';
import { COMPANY_CASES } from './companies';
import { MOVES } from './moves';
import { OBJECTS } from './objects';
import { REGULARS } from './regulars';
import { DELIVERIES } from './deliveries';
import { PAYMENTS } from './payments';
import { PREPAID } from './prepaid';
import { TALKS } from './talks';

/** All situations that screens have to show, in the order of the testers' guide at `/sandbox`. */
export const CASE_GROUPS: CaseGroup[] = [
  TALKS,
  PAYMENTS,
  DELIVERIES,
  PREPAID,
  OBJECTS,
  MOVES,
  ALERT_CASES,
  REGULARS,
  COMPANY_CASES,
  ACCOUNTS,
];

export function seedCases(store: Store): void {
  const collect = <Item>(pick: (group: CaseGroup) => Item[] | undefined) =>
    CASE_GROUPS.flatMap((group) => pick(group) ?? []);
  for (const person of [...CARRIERS, ...collect(({ people }) => people)]) seedPerson(store, person);
  for (const ride of collect(({ rides }) => rides).map((seeded) => seedRide(store, seeded))) {
    if (ride.is_automatic) store.clock.runAt(new Date(ride.created_at), () => prepay(store, ride));
  }
  for (const story of collect(({ stories }) => stories)) playStory(store, story);
  for (const { complete } of CASE_GROUPS) complete?.(store);
}
