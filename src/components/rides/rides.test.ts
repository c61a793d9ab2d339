import type { RideState } from '@/api/enumerations/rides';
import type { Ride } from '@/api/records/ride';
import { getFormatFromVolume } from '@/queries/ridesSearch/volumes';
import { needsHandling } from './rules/handling';
import { getRideStateI18nKey } from './status/rideStatuses';

const owner = { isOwner: true } as const;

test.each<[Parameters<typeof getRideStateI18nKey>[0], string | undefined]>([
  [{ ...owner, rideState: 'removed', offerState: 'pending_cancelled' }, 'removed'],
  [{ ...owner, rideState: 'in_progress', offerState: 'pending_cancelled' }, 'pending_cancelled'],
  [{ ...owner, rideState: 'in_progress', deliveryState: 'picked_up' }, 'picked_up'],
  [
    { ...owner, rideState: 'in_progress', deliveryState: 'to_pick_up', offerState: 'rejected' },
    'other_rider',
  ],
  [{ ...owner, rideState: 'in_progress' }, undefined],
  [{ ...owner, deliveryState: 'picked_up' }, undefined],
  [{ ...owner, rideState: 'creating', isPrepaid: true }, 'creating_prepaid'],
  [{ ...owner, rideState: 'creating' }, 'creating'],
  [{ ...owner, rideState: 'published', deliveryState: 'picked_up' }, 'published'],
  [{ rideState: 'removed', offerState: 'created' }, 'messaging'],
  [{ rideState: 'in_progress', offerState: 'accepted', deliveryState: 'to_deliver' }, 'to_deliver'],
  [{ rideState: 'in_progress', offerState: 'accepted', deliveryState: null }, undefined],
  [{ rideState: 'in_progress', offerState: 'rejected' }, 'rejected'],
  [{ rideState: 'published' }, undefined],
  [{ ...owner, rideState: 'unheard_of' as RideState }, undefined],
])('%j reads %s', (view, key) => {
  expect(getRideStateI18nKey(view)).toBe(key);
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
