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
  const open = store.offers.filter((offer) => offer.ride_id === ride.id && isOpen(offer));
  const offerEvents = open.flatMap((offer) => endOffer(store, offer, 'rejected'));
  refundOwner(store, ride, ride.price_on_wallet);
  ride.price_on_wallet = 0;
  return [reportRide(store, ride), ...offerEvents];
}

/** For the owner and everybody who has made an offer. */
export function reportRide(store: Store, ride: RideRecord): MarketEvent {
  const carriers = store.offers.filter(({ ride_id }) => ride_id === ride.id).map(({ user_id }) => user_id);
  return { event: 'ride-state-changed', ride_id: ride.id, to: [ride.owner_id, ...carriers] };
}
