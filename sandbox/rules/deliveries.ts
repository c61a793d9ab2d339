import type { MarketEvent } from '../events';
import { notPossible } from '../refusals';
import type { DeliveryState, OfferRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { announce } from './conversations';
import { reportOffer } from './offers';
import { getParties, refuseBanned } from './parties';
import { reportRide } from './rides';
import { describeCompletion } from './system-messages';
import { payCarrier } from './wallet';

export function confirmPickup(store: Store, offer: OfferRecord): MarketEvent[] {
  const ride = requireRunning(store, offer);
  if (isPickedUp(ride)) throw notPossible();
  ride.history.push({ event_name: 'picked_up', event_date: store.clock.now().toISOString() });
  return setDeliveryState(store, offer, 'picked_up');
}

export function setDeliveryState(store: Store, offer: OfferRecord, state: DeliveryState): MarketEvent[] {
  const ride = requireRunning(store, offer);
  ride.delivery_state = state;
  return [reportRide(store, ride), reportOffer(store, offer)];
}

/** Returns the ride if its parcel has been picked up and the booking is not cancelled, otherwise refuses. */
export function requireOnTheWay(store: Store, offer: OfferRecord): RideRecord {
  const ride = requireRunning(store, offer);
  for (const id of getParties(store, offer)) refuseBanned(store.users.require(id));
  if (!isPickedUp(ride)) throw notPossible("La collecte n'a pas encore été confirmée.");
  return ride;
}

/** Checks the code that the recipient gives to the carrier. The app sends it as a number, without leading zeros. */
export function checkDeliveryCode(ride: RideRecord, code: number | null): void {
  if (code === null) throw notPossible('Le code de confirmation est requis.');
  if (code !== Number(ride.delivery_confirmation_code)) {
    throw notPossible('Le code de confirmation est incorrect.');
  }
}

export function confirmDelivery(store: Store, offer: OfferRecord): MarketEvent[] {
  const ride = requireOnTheWay(store, offer);
  const now = store.clock.now().toISOString();
  ride.state = 'completed';
  ride.completed_at = now;
  ride.delivery_state = null;
  ride.delivery_confirmation_code = null;
  ride.history.push({ event_name: 'completed', event_date: now });
  offer.state = 'completed';
  payCarrier(store, offer);
  const message = announce(store, offer, describeCompletion());
  return [reportRide(store, ride), reportOffer(store, offer), ...message];
}

function requireRunning(store: Store, offer: OfferRecord): RideRecord {
  const ride = store.rides.require(offer.ride_id);
  if (ride.state !== 'in_progress' || offer.state !== 'accepted') throw notPossible();
  return ride;
}

function isPickedUp({ delivery_state }: RideRecord): boolean {
  return delivery_state === 'picked_up' || delivery_state === 'to_deliver';
}
