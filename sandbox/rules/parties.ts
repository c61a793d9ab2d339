import { notPossible } from '../refusals';
import type { OfferRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';

/** The ride's owner, then the carrier. */
export function getParties(store: Store, offer: OfferRecord): [ownerId: number, carrierId: number] {
  return [store.rides.require(offer.ride_id).owner_id, offer.user_id];
}

export function getOtherParty(store: Store, offer: OfferRecord, userId: number): UserRecord {
  const [ownerId, carrierId] = getParties(store, offer);
  return store.users.require(userId === ownerId ? carrierId : ownerId);
}

/** Nothing new begins with somebody who has been banned. */
export function refuseBanned(user: UserRecord): void {
  if (user.banned_at) throw notPossible();
}
