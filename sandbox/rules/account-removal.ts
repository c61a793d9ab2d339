import type { MarketEvent } from '../events';
import { notPossible } from '../refusals';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { revokeSessions } from './accounts';
import { endOffer, isOpen } from './offers';
import { isRemovable, removeRide } from './rides';

const MIN_AGE = 24 * 3600 * 1000;

type Obstacle = 'ride_running' | 'ride_paid' | 'offer_running' | 'positive_balance' | 'account_too_recent';

/** The first reason why an account cannot be deleted yet, or null. */
export function findRemovalObstacle(store: Store, user: UserRecord): Obstacle | null {
  const rides = store.rides.filter((ride) => ride.owner_id === user.id);
  const offers = store.offers.filter((offer) => offer.user_id === user.id);
  if (rides.some(({ state }) => state === 'in_progress')) return 'ride_running';
  if (
    rides.some(
      (ride) => ride.state === 'waiting_for_payment' || (isRemovable(ride) && ride.price_on_wallet > 0),
    )
  ) {
    return 'ride_paid';
  }
  if (offers.some(({ state }) => ['accepted', 'pending_cancelled', 'waiting_for_payment'].includes(state))) {
    return 'offer_running';
  }
  if (user.balance > 0) return 'positive_balance';
  const age = store.clock.now().getTime() - new Date(user.created_at).getTime();
  return age < MIN_AGE ? 'account_too_recent' : null;
}

export function removeAccount(store: Store, user: UserRecord): MarketEvent[] {
  if (findRemovalObstacle(store, user)) throw notPossible();
  const rides = store.rides.filter((ride) => ride.owner_id === user.id && isRemovable(ride));
  const offers = store.offers.filter((offer) => offer.user_id === user.id && isOpen(offer));
  const events = [
    ...rides.flatMap((ride) => removeRide(store, ride)),
    ...offers.flatMap((offer) => endOffer(store, offer, 'cancelled')),
  ];
  revokeSessions(store, user);
  Object.assign(user, {
    firstname: 'Compte supprimé',
    lastname: '',
    business_name: null,
    email: `compte-supprime-${user.id}@velmaro.test`,
    phone: null,
    phone_verified: false,
    avatar: null,
    removed_at: store.clock.now().toISOString(),
  } satisfies Partial<UserRecord>);
  return events;
}
