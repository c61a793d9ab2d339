import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type { OfferRecord, OfferSlot, RideRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { bookOffer } from './bookings';
import { addMessage, checkMessage, openConversation } from './conversations';
import { refuseBanned } from './parties';
import { priceForCarrier } from './prices';
import { addProposal, requirePrice } from './proposals';
import { isProfessional } from './ride-search';
import { findMatchingCarriers } from './routes';
import { isAfterPickup, isSameSlot } from './slots';

export interface OfferResult {
  offer: OfferRecord;
  events: MarketEvent[];
}

/** Creates a carrier's offer with a first message. If `amount` is the ride's own price, no price is proposed yet. */
export function makeOffer(
  store: Store,
  ride: RideRecord,
  carrier: UserRecord,
  { message, amount }: { message: string; amount: number | null },
): OfferResult {
  checkCarrier(store, ride, carrier);
  checkMessage(message);
  const share = requirePrice(amount, 'price');
  const offer = addOffer(store, ride, carrier);
  const events = openTalk(store, offer, { message, from: carrier, to: ride.owner_id });
  if (share !== ride.rider_price) {
    const price = priceForCarrier(share);
    Object.assign(offer, price);
    offer.state = 'created';
    addProposal(store, offer, carrier.id, price);
  }
  return { offer, events };
}

/** Books a prepaid ride at once for a carrier who chooses two of its slots. */
export function takeSlot(
  store: Store,
  ride: RideRecord,
  carrier: UserRecord,
  { message, pickup, deposit }: { message: string; pickup: OfferSlot | null; deposit: OfferSlot | null },
): OfferResult {
  checkCarrier(store, ride, carrier);
  checkMessage(message);
  const pickupSlot = ride.seller_availabilities?.find((slot) => pickup && isSameSlot(slot, pickup));
  const depositSlot = ride.buyer_availabilities?.find((slot) => deposit && isSameSlot(slot, deposit));
  if (!pickupSlot) throw invalidFields({ pickup_slot: INVALID });
  if (!depositSlot || !isAfterPickup(depositSlot, pickupSlot)) throw invalidFields({ deposit_slot: INVALID });
  const offer = addOffer(store, ride, carrier);
  offer.pickup_slot = pickupSlot;
  offer.deposit_slot = depositSlot;
  const talk = openTalk(store, offer, { message, from: carrier, to: ride.owner_id });
  return { offer, events: [...talk, ...bookOffer(store, offer)] };
}

/** Creates an offer for a carrier whom the ride's owner contacts because a saved route matches the ride. */
export function contactCarrier(
  store: Store,
  ride: RideRecord,
  carrier: UserRecord,
  message: string,
): OfferResult {
  if (findOffer(store, ride, carrier)) throw notPossible('Vous avez déjà contacté ce transporteur.');
  const isOnTheWay = findMatchingCarriers(store, ride).some((match) => match.carrier === carrier);
  if (!isOnTheWay || ride.is_automatic) throw notPossible();
  checkMessage(message);
  const offer = addOffer(store, ride, carrier);
  const from = store.users.require(ride.owner_id);
  return { offer, events: openTalk(store, offer, { message, from, to: carrier.id }) };
}

function checkCarrier(store: Store, ride: RideRecord, carrier: UserRecord): void {
  if (ride.owner_id === carrier.id) throw notPossible('Vous ne pouvez pas répondre à votre propre annonce.');
  if (findOffer(store, ride, carrier)) {
    throw notPossible('Vous avez déjà fait une proposition sur cette annonce.');
  }
  if (ride.state !== 'published') throw notPossible("Cette annonce n'est plus disponible.");
  if (ride.volume_only_for_pro && !isProfessional(carrier)) {
    throw notPossible('Cette annonce est réservée aux transporteurs professionnels.');
  }
  if (isProfessional(carrier) && !carrier.identity_validated) {
    throw notPossible("Votre pièce d'identité doit d'abord être validée.");
  }
  refuseBanned(store.users.require(ride.owner_id));
}

function findOffer(store: Store, ride: RideRecord, carrier: UserRecord): OfferRecord | undefined {
  return store.offers.find(({ ride_id, user_id }) => ride_id === ride.id && user_id === carrier.id);
}

/** Adds an offer at the ride's price. The seed sets further `fields`. */
export function addOffer(
  store: Store,
  ride: RideRecord,
  carrier: UserRecord,
  fields: Partial<OfferRecord> = {},
): OfferRecord {
  return store.offers.add({
    ride_id: ride.id,
    user_id: carrier.id,
    state: 'without_price',
    price: ride.price,
    rider_price: ride.rider_price,
    insurance_id: null,
    coupon: null,
    booked_amounts: null,
    pickup_slot: null,
    deposit_slot: null,
    cancellation: null,
    state_before_booking: null,
    created_at: store.clock.now().toISOString(),
    ...fields,
  });
}

function openTalk(
  store: Store,
  offer: OfferRecord,
  { message, from, to }: { message: string; from: UserRecord; to: number },
): MarketEvent[] {
  const { id } = addMessage(store, openConversation(store, offer), from.id, message);
  return [
    { event: 'new-conversation', to: [to] },
    { event: 'new-message', message_id: id, to: [to] },
  ];
}
