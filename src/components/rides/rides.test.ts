import type { Ride } from '@/api/records/ride';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { getDeliveryTimeTranslation } from './rules/getDeliveryTimeTranslation';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import { needsHandling } from './rules/handling';
import { getPickupEnd, isRideUrgent } from './rules/urgency';
import { getRideStateI18nKey } from './status/useRideStateKey';
import { getStatus } from './status/rideStatuses';

const owner = { isOwner: true } as const;

test.each<[Parameters<typeof getRideStateI18nKey>[0], string | undefined, string | undefined]>([
  [{ ...owner, rideState: 'removed', offerState: 'pending_cancelled' }, 'removed', 'done'],
  [{ ...owner, rideState: 'in_progress', offerState: 'pending_cancelled' }, 'pending_cancelled', 'error'],
  [{ ...owner, rideState: 'in_progress', deliveryState: 'picked_up' }, 'picked_up', 'inProgress'],
  [{ ...owner, rideState: 'in_progress' }, undefined, undefined],
  [{ ...owner, deliveryState: 'picked_up' }, undefined, undefined],
  [{ ...owner, rideState: 'creating', isPrepaid: true }, 'creating_prepaid', 'pending'],
  [{ ...owner, rideState: 'creating' }, 'creating', 'pending'],
  [{ ...owner, rideState: 'published', deliveryState: 'picked_up' }, 'published', 'online'],
  [{ rideState: 'removed', offerState: 'created' }, 'messaging', 'pending'],
  [
    { rideState: 'in_progress', offerState: 'accepted', deliveryState: 'to_deliver' },
    'to_deliver',
    'inProgress',
  ],
  [{ rideState: 'in_progress', offerState: 'accepted', deliveryState: null }, undefined, undefined],
  [{ rideState: 'in_progress', offerState: 'rejected' }, 'rejected', 'done'],
  [{ rideState: 'published' }, undefined, undefined],
])('%j reads %s in the colour of %s', (view, key, status) => {
  const found = getRideStateI18nKey(view);
  expect([found, found && getStatus(found)]).toEqual([key, status]);
});

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-02T18:00', true, "À livrer aujourd'hui"],
  ['2026-03-03T00:00', true, "À livrer d'ici demain"],
  ['2026-03-04T23:59', true, 'À livrer avant le 04/03'],
  ['2026-03-05T00:00', false, 'À livrer entre le 01/03 et le 05/03'],
  ['2026-03-02T09:00', false, 'À livrer entre le 01/03 et le 02/03'],
])('on Monday the 2nd at ten, a pick-up until %s is urgent: %s', (end, isUrgent, text) => {
  jest.useFakeTimers({ now: new Date('2026-03-02T10:00') });
  const ride = { from_pickup_date: '2026-03-01T08:00', to_pickup_date: end };
  expect(isRideUrgent(ride)).toBe(isUrgent);
  expect(getDeliveryTimeTranslation({ ride, t: getTranslate('rides', 'commons.deliveryTime') })).toBe(text);
});

test.each([
  ['2026-03-28', '2026-03-28T22:59:59Z'],
  ['2026-03-29', '2026-03-29T21:59:59Z'],
  ['2026-10-24', '2026-10-24T21:59:59Z'],
  ['2026-10-25', '2026-10-25T22:59:59Z'],
  ['2026-10-25T12:00:00+01:00', '2026-10-25T11:00:00Z'],
])('a pick-up until %s lasts until %s', (to_pickup_date, end) => {
  expect(getPickupEnd({ to_pickup_date })).toEqual(new Date(end));
});

test('takes the smaller format for a volume between two', () => {
  expect([0.01, 0.3, 1, 2.5, 150].map(getFormatFromVolume)).toEqual(['s', 'l', 'xl', 'xxxl', null]);
});

test.each<[Partial<Ride>, boolean]>([
  [{ ride_delivery_options: [] }, false],
  [{ to_need_help: true }, true],
  [{ ride_delivery_options: [option('handling_0')] }, false],
  [{ ride_delivery_options: [option('handling_2')] }, true],
  [{ ride_delivery_options_attributes: [option('handling_1')] }, true],
])('a ride with %j needs help with carrying: %s', (ride, isNeeded) => {
  expect(needsHandling({ from_need_help: false, to_need_help: false, ...ride } as Ride)).toBe(isNeeded);
});

function option(title: string): Ride['ride_delivery_options'][number] {
  return {
    delivery_option: { category: 'handling', title },
    applicable_on_pickup: true,
    applicable_on_delivery: true,
  };
}
