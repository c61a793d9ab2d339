import { notEntitled, notFound } from '../refusals';
import type { OfferRecord, RideRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { requireSession, type SignedIn } from './sessions';

/**
 * Who may call an operation: V anyone, N any session, U a session of a finished account, O the ride's owner,
 * K the carrier whose offer it is, P either of these two, B the ride's owner or its booked carrier.
 */
export type Who = 'V' | 'N' | 'U' | 'O' | 'K' | 'P' | 'B';

interface Request {
  headers: Record<string, string | undefined>;
  params: Record<string, string>;
}

interface Options {
  /** Whether to admit banned users too, who may still read. */
  evenBanned: boolean;
  /** Whether to admit revoked sessions too. */
  evenRevoked?: boolean;
}

export function requirePerson(store: Store, who: Who, request: Request, options: Options): SignedIn {
  const signedIn = requireSession(store, request.headers, options);
  const { user } = signedIn;
  if (who !== 'N' && !isReady(user)) throw notEntitled();
  if (user.banned_at && !options.evenBanned) throw notEntitled();
  user.last_activity_at = store.clock.now().toISOString();
  return signedIn;
}

/** Whether the user has finished registration and verified their phone number. */
export function isReady(user: UserRecord): boolean {
  return user.sign_up_finished && user.phone_verified;
}

/** Returns the ride of the path's `rideId`, or refuses with 403 if `who` does not admit the user. */
export function requireRide(store: Store, who: Who, user: UserRecord, { params }: Request): RideRecord {
  const ride = store.rides.require(Number(params.rideId));
  const isOwner = ride.owner_id === user.id;
  if (who === 'O') {
    if (!isOwner) throw notEntitled();
  } else if (who === 'B') {
    if (!isOwner && store.offers.get(ride.accepted_offer_id)?.user_id !== user.id) throw notEntitled();
  } else {
    const isCarrier = requireOffer(store, ride, { params }).user_id === user.id;
    if (!isCarrier && !(isOwner && who === 'P')) throw notEntitled();
  }
  return ride;
}

/** Returns the offer of the path's `offerId` or `conversationId`; without either, the ride's booked offer. */
export function requireOffer(
  store: Store,
  ride: RideRecord,
  { params }: Pick<Request, 'params'>,
): OfferRecord {
  const offerId = params.conversationId
    ? store.conversations.require(Number(params.conversationId)).offer_id
    : params.offerId
      ? Number(params.offerId)
      : ride.accepted_offer_id;
  const offer = store.offers.require(offerId);
  if (offer.ride_id !== ride.id) throw notFound();
  return offer;
}

/** Refuses with 403 if the path's `userId` is not the caller's own. */
export function requireSelf(user: UserRecord, { userId }: Record<string, string>): void {
  if (Number(userId) !== user.id) throw notEntitled();
}

/** Returns a saved record, or refuses with 403 if it belongs to another user. */
export function requireOwn<Item extends { user_id: number }>(user: UserRecord, item: Item): Item {
  if (item.user_id !== user.id) throw notEntitled();
  return item;
}
