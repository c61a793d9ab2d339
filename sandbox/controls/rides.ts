import { INVALID, invalidFields, notPossible } from '../refusals';
import { dropCancellation, settleCancellation } from '../rules/cancellations';
import { setDeliveryState } from '../rules/deliveries';
import { isRemovable, removeRide, reportRide, republishRide } from '../rules/rides';
import type { DeliveryState, OfferRecord, RideRecord, RideState } from '../store/records';
import type { Store } from '../store/store';
import { viewRide } from '../views/rides';
import { control } from './control';

const RIDE_STATES: RideState[] = ['published', 'standby', 'moderated', 'expired', 'removed', 'api_pending'];
const DELIVERY_STATES: DeliveryState[] = ['waiting_for_pick_up', 'to_pick_up', 'picked_up', 'to_deliver'];

/** With these controls, tests change a ride in place of the marketplace's staff or partners. */
export const rideControls = [
  control('PATCH /rides/:rideId', ({ store, params, body, address, send }) => {
    const ride = store.rides.require(Number(params.rideId));
    if (body.state !== undefined) {
      const state = requireOneOf(RIDE_STATES, body, 'state');
      if (!isRemovable(ride)) throw notPossible();
      if (state === 'removed') {
        send(removeRide(store, ride));
      } else if (state === 'published') {
        send(republishRide(store, ride));
      } else {
        ride.state = state;
        send([reportRide(store, ride)]);
      }
    }
    if (body.delivery_state !== undefined) {
      const state = requireOneOf(DELIVERY_STATES, body, 'delivery_state');
      send(setDeliveryState(store, requireBooked(store, ride), state));
    }
    if (body.cancellation !== undefined) {
      const answer = requireOneOf(['validate', 'drop'], body, 'cancellation');
      send((answer === 'drop' ? dropCancellation : settleCancellation)(store, requireBooked(store, ride)));
    }
    return viewRide({ store, user: { id: ride.owner_id }, address }, ride);
  }),
];

function requireOneOf<Value extends string>(
  values: Value[],
  body: Record<string, unknown>,
  name: string,
): Value {
  const value = values.find((candidate) => candidate === body[name]);
  if (!value) throw invalidFields({ [name]: INVALID });
  return value;
}

function requireBooked(store: Store, ride: RideRecord): OfferRecord {
  const offer = store.offers.get(ride.accepted_offer_id);
  if (!offer) throw notPossible();
  return offer;
}
