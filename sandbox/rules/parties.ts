import { notPossible } from '../refusals';
import type { OfferRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

/** The two people of an offer: the ride's owner and the carrier. */
export function getParties(store: Store, offer: OfferRecord): [ownerId: number, carrierId: number] {
  return [store.rides.require(offer.ride_id).owner_id, offer.user_id];
}

export function getOtherParty(store: Store, offer: OfferRecord, userId: number): UserRecord {
  const [ownerId, carrierId] = getParties(store, offer);
  return store.users.require(userId === ownerId ? carrierId : ownerId);
}

/** Refuses an action that involves this user if they are banned. */
export function refuseBanned(user: UserRecord): void {
  if (user.banned_at) throw notPossible();
}
