import type { Ride } from '@/api/records/ride';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import { needsHandling } from './rules/handling';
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
