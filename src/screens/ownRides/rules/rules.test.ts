import { OFFER_STATES } from '@/api/enumerations/offers';
import { FILTERS_TO_OFFER_STATES, getFiltersCounts } from './filters';

test('each state of an offer belongs to exactly one filter besides "all"', () => {
  const found = Object.values(FILTERS_TO_OFFER_STATES).flatMap((states) => states ?? []);
  expect(found.sort()).toEqual([...OFFER_STATES].sort());
});

test('each filter counts the rides in its states, and "all" counts every ride', () => {
  const count = (relation: 'owner' | 'rider', summary?: object) =>
    getFiltersCounts({ userRelationToSearchableRides: relation, summary }).map((chip) => chip.count);

  expect(count('owner', { published: 2, standby: 1, in_progress: 1 })).toEqual([4, 1, 2, 0]);
  expect(count('rider', { accepted: 1, pending_cancelled: 1, created: 3, rejected: 2 })).toEqual([
    7, 2, 3, 2,
  ]);
  expect(count('rider')).toEqual([undefined, undefined, undefined, undefined]);
});
