import { addDays, countDays, toFrenchDay } from '../clock';
import type { MarketEvent } from '../events';
import { notPossible } from '../refusals';
import type { RideRecord, RideState } from '../store/records';
import type { Store } from '../store/store';
import { endOffer, isOpen } from './offers';
import { refundOwner } from './wallet';

const REMOVABLE_STATES: RideState[] = ['api_pending', 'standby', 'published', 'moderated', 'expired'];

export function isRemovable(ride: RideRecord): boolean {
  return REMOVABLE_STATES.includes(ride.state);
}

export function removeRide(store: Store, ride: RideRecord): MarketEvent[] {
  if (!isRemovable(ride)) throw notPossible();
  ride.state = 'removed';
  ride.history.push({ event_name: 'removed', event_date: store.clock.now().toISOString() });
  const open = store.offers.filter((offer) => offer.ride_id === ride.id && isOpen(offer));
  const offerEvents = open.flatMap((offer) => endOffer(store, offer, 'rejected'));
  refundOwner(store, ride, ride.price_on_wallet);
  ride.price_on_wallet = 0;
  return [reportRide(store, ride), ...offerEvents];
}

/** Expires the published rides whose pickup window is over. */
export function endPickupWindows(store: Store): MarketEvent[] {
  const today = toFrenchDay(store.clock.now());
  return store.rides
    .filter(({ state, to_pickup_day }) => state === 'published' && to_pickup_day < today)
    .map((ride) => {
      ride.state = 'expired';
      return reportRide(store, ride);
    });
}

/** Publishes a ride again. If its pickup window is over, a new one of the same length begins today. */
export function republishRide(store: Store, ride: RideRecord): MarketEvent[] {
  const now = store.clock.now();
  const today = toFrenchDay(now);
  if (ride.to_pickup_day < today) {
    ride.to_pickup_day = addDays(today, countDays(ride.from_pickup_day, ride.to_pickup_day));
    ride.from_pickup_day = today;
  }
  ride.state = 'published';
  // The tracking page says "republished" only for a ride that had a carrier, not for one that was just offline.
  const hadCarrier = ['in_progress', 'picked_up'].includes(ride.history.at(-1)?.event_name ?? '');
  ride.history.push({
    event_name: hadCarrier ? 'republished' : 'published',
    event_date: now.toISOString(),
  });
  return [reportRide(store, ride)];
}

/** The event that tells the owner and all carriers with an offer that a ride has changed. */
export function reportRide(store: Store, ride: RideRecord): MarketEvent {
  const carriers = store.offers.filter(({ ride_id }) => ride_id === ride.id).map(({ user_id }) => user_id);
  return { event: 'ride-state-changed', ride_id: ride.id, to: [ride.owner_id, ...carriers] };
}
