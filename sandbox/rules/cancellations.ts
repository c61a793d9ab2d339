import { toFrenchDay } from '../clock';
import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notEntitled, notFound, notPossible } from '../refusals';
import type { CancellationRecord, OfferRecord, RideRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import {
  CARRIER_REASONS,
  type CancellationReason,
  OWNER_REASONS,
  PREPAID_CARRIER_REASONS,
  PREPAID_OWNER_REASONS,
} from '../tables/cancellation-reasons';
import { announce } from './conversations';
import { endOffer, isOpen, reopenOffers, reportOffer } from './offers';
import { reportRide, republishRide } from './rides';
import { getDay } from './slots';
import { describeCancellation, describeWithdrawal } from './system-messages';
import { getPaidAmount, keepPaidMoney, settleCancelledBooking } from './wallet';

const ALL_REASONS = [
  ...OWNER_REASONS,
  ...CARRIER_REASONS,
  ...PREPAID_OWNER_REASONS,
  ...PREPAID_CARRIER_REASONS,
];

/** The refund for the owner and the compensation for the carrier, which depend on the cancellation reason. */
type Terms = Pick<
  CancellationRecord,
  | 'is_late'
  | 'ride_owner_refund_amount'
  | 'ride_owner_refund_fees'
  | 'rider_compensation_amount'
  | 'rider_compensation_fees'
>;

interface Cancellation {
  reason: string;
  republishRide: boolean;
  deleteRide: boolean;
}

/** The cancellation reasons that this user can choose now. */
export function listReasons(
  store: Store,
  offer: OfferRecord,
  userId: number,
): (CancellationReason & { terms: Terms })[] {
  if (offer.state !== 'accepted') return [];
  const ride = store.rides.require(offer.ride_id);
  const isOwner = ride.owner_id === userId;
  const reasons = ride.is_automatic
    ? isOwner
      ? PREPAID_OWNER_REASONS
      : PREPAID_CARRIER_REASONS
    : isOwner
      ? OWNER_REASONS
      : CARRIER_REASONS;
  return reasons.map((reason) => ({ ...reason, terms: getTerms(store, ride, offer, reason) }));
}

export function getReasonLabel(id: string): string {
  return ALL_REASONS.find((reason) => reason.id === id)?.label ?? '';
}

/** Cancels a carrier's open offer and announces it in the conversation. */
export function withdrawOffer(store: Store, offer: OfferRecord): MarketEvent[] {
  if (!isOpen(offer)) throw notPossible();
  const events = endOffer(store, offer, 'cancelled');
  return [...events, ...announce(store, offer, describeWithdrawal(store.users.require(offer.user_id)))];
}

/** Asks for a cancellation. The ride stays booked until the other party has answered. */
export function cancelBooking(
  store: Store,
  offer: OfferRecord,
  author: UserRecord,
  { reason: id, republishRide, deleteRide }: Cancellation,
): MarketEvent[] {
  if (offer.state !== 'accepted') throw notPossible();
  const reason = listReasons(store, offer, author.id).find((candidate) => candidate.id === id);
  if (!reason || (republishRide && !reason.canRepublish) || (deleteRide && !reason.canDelete)) {
    throw invalidFields({ reason: INVALID });
  }
  offer.cancellation = {
    id: store.newPartId(),
    state: null,
    creator_id: author.id,
    reason: id,
    republish_ride: republishRide,
    delete_ride: deleteRide,
    waiting_validation_at: store.clock.now().toISOString(),
    ...reason.terms,
  };
  offer.state = 'pending_cancelled';
  const message = announce(store, offer, describeCancellation(author, reason.label));
  return [...reportBoth(store, offer), ...message];
}

/** Completes a cancellation: removes the ride and refunds the owner, or republishes it and keeps the paid money. */
export function settleCancellation(store: Store, offer: OfferRecord): MarketEvent[] {
  const cancellation = requireCancellation(offer);
  const ride = store.rides.require(offer.ride_id);
  cancellation.state = 'validated';
  offer.state = 'cancelled';
  ride.delivery_state = null;
  ride.delivery_confirmation_code = null;
  if (!cancellation.republish_ride) {
    ride.state = 'removed';
    ride.history.push({ event_name: 'removed', event_date: store.clock.now().toISOString() });
    settleCancelledBooking(store, offer);
    return reportBoth(store, offer);
  }
  ride.accepted_offer_id = null;
  keepPaidMoney(store, offer);
  return [...republishRide(store, ride), reportOffer(store, offer), ...reopenOffers(store, ride)];
}

/** Accepts or contests the other party's cancellation. Staff decides on contested ones, here by a test control. */
export function answerCancellation(
  store: Store,
  offer: OfferRecord,
  { id, user, answer }: { id: number; user: UserRecord; answer: 'validate' | 'contest' },
): MarketEvent[] {
  if (offer.cancellation?.id !== id) throw notFound();
  if (offer.cancellation.creator_id === user.id) throw notEntitled();
  const cancellation = requireCancellation(offer);
  if (cancellation.state !== null) throw notPossible();
  if (answer === 'validate') return settleCancellation(store, offer);
  cancellation.state = 'waiting_moderation';
  return [reportOffer(store, offer)];
}

/** Deletes a pending cancellation, so that the delivery continues. */
export function dropCancellation(store: Store, offer: OfferRecord): MarketEvent[] {
  requireCancellation(offer);
  offer.cancellation = null;
  offer.state = 'accepted';
  return reportBoth(store, offer);
}

function requireCancellation({ state, cancellation }: OfferRecord): CancellationRecord {
  if (state !== 'pending_cancelled' || !cancellation) throw notPossible();
  return cancellation;
}

function getTerms(store: Store, ride: RideRecord, offer: OfferRecord, reason: CancellationReason): Terms {
  const pickupDay = offer.pickup_slot ? getDay(offer.pickup_slot) : ride.from_pickup_day;
  const is_late = reason.compensatesCarrier && pickupDay <= toFrenchDay(store.clock.now());
  const paid = getPaidAmount(offer);
  const half = Math.round(offer.rider_price / 2);
  return {
    is_late,
    ride_owner_refund_amount: paid,
    // Limit the fees to what the owner has paid, which a coupon may have lowered.
    ride_owner_refund_fees: is_late ? Math.min(paid, offer.price - offer.rider_price + half) : 0,
    rider_compensation_amount: is_late ? half : 0,
    rider_compensation_fees: 0,
  };
}

function reportBoth(store: Store, offer: OfferRecord): MarketEvent[] {
  return [reportRide(store, store.rides.require(offer.ride_id)), reportOffer(store, offer)];
}
