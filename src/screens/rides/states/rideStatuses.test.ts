import type { RideState } from '@/api/enumerations/rides';
import { getRideStateI18nKey } from './rideStatuses';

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
