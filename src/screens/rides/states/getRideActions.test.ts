import type { OfferState } from '@/api/enumerations/offers';
import type { RideState } from '@/api/enumerations/rides';
import { getRideActions } from './getRideActions';

const DELIVERY = 'CancelDelivery ReportAClaim OtherRequest';

test.each<[RideState, OfferState | undefined, actions: string, isAutomatic: boolean]>([
  ['published', undefined, 'Edit Delete', false],
  ['published', undefined, 'Delete', true],
  ['in_progress', 'accepted', DELIVERY, false],
  ['in_progress', 'pending_cancelled', '', false],
  ['in_progress', undefined, '', false],
  ['standby', undefined, 'Republish Edit Delete', false],
  ['completed', 'completed', 'ReportAClaim OtherRequest', false],
  ['completed', undefined, '', false],
  ['expired', undefined, 'Republish Delete', false],
  ['api_pending', undefined, 'Delete', true],
  ['moderated', undefined, '', false],
  ['removed', undefined, '', false],
  ['waiting_for_payment', 'waiting_for_payment', '', false],
])('the menu of a %s ride for its owner, the offer being %s', (state, offerState, actions, isAutomatic) => {
  const ride = { state, is_automatic: isAutomatic };
  const offer = offerState && { state: offerState };
  expect(getRideActions({ ride, offer, isRideOwner: true }).join(' ')).toBe(actions);
});

test.each<[OfferState | undefined, RideState, string]>([
  ['created', 'published', 'CancelOffer'],
  ['created', 'expired', 'CancelOffer'],
  ['accepted', 'in_progress', DELIVERY],
  ['completed', 'completed', 'ReportAClaim OtherRequest'],
  ['rejected', 'removed', 'OtherRequest'],
  ['rejected', 'published', ''],
  ['cancelled', 'completed', 'OtherRequest'],
  ['without_price', 'published', ''],
  ['waiting_for_payment', 'waiting_for_payment', ''],
  ['pending_cancelled', 'in_progress', ''],
  [undefined, 'published', ''],
])('the menu for others with an offer that is %s, the ride being %s', (offerState, state, actions) => {
  const offer = offerState && { state: offerState };
  expect(getRideActions({ ride: { state }, offer, isRideOwner: false }).join(' ')).toBe(actions);
});

test('the menu is empty until the ride has loaded', () => {
  const offer = { state: 'created' } as const;
  expect([true, false].map((isRideOwner) => getRideActions({ offer, isRideOwner }))).toEqual([[], []]);
});
