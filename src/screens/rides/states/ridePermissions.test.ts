import { RIDE_STATES, type RideState } from '@/api/enumerations/rides';
import { getOwnedRideAction } from './getOwnedRideAction';
import { getOwnerMainActions, getOwnerOtherActions } from './getOwnerActions';
import { getRideActionsAsRideOwner } from './getRideActions';
import { allows, type RidePermission } from './ridePermissions';

/** What a ride has to allow for each action of its owner. */
const NEEDS: Partial<Record<string, RidePermission>> = {
  Edit: 'edit',
  editRide: 'edit',
  quietEditRide: 'edit',
  Republish: 'republish',
  republishRide: 'republish',
  Delete: 'delete',
  deleteRide: 'delete',
};

test.each(RIDE_STATES)('the owner of a ride that is %s finds only what the ride allows', (state) => {
  const ride = { state, is_automatic: false, offers_count: 0, delivery_state: null };
  const actions = [
    ...getRideActionsAsRideOwner({ ride }),
    ...getOwnerMainActions({ ride }),
    ...getOwnerOtherActions({ ride }),
    getOwnedRideAction({ ride }) ?? '',
  ];
  const needed = actions.flatMap((action) => NEEDS[action] ?? []);
  expect(needed.filter((permission) => !allows(ride, permission))).toEqual([]);
});

test('a ride in a state that the app does not know allows nothing', () => {
  expect(allows({ state: 'unheard_of' as RideState }, 'offer')).toBe(false);
});
