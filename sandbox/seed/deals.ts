import type { OfferState } from '../../src/api/enumerations/offers';
import { addDays, toFrenchDay } from '../clock';
import { cancelBooking } from '../rules/cancellations';
import { addOffer } from '../rules/first-offers';
import { priceForOwner } from '../rules/prices';
import { addProposal } from '../rules/proposals';
import type { OfferRecord, ProposalRecord, RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { createPart } from './slots';
import { seedTalk } from './talks';

/** Offers: id; ride; carrier; state; the owner's price in euros, or nothing for the ride's price; age in days. */
const TABLE = `
3001;1002;2;created;50;0
3002;1003;2;without_price;;0
3003;1003;11;created;75;0
3004;1003;12;created;80;0
3005;1004;6;created;600;0
3006;1005;14;created;15;0
3007;1009;11;waiting_for_payment;;3
3008;1010;2;accepted;;2
3009;1011;11;accepted;;7
3010;1012;12;accepted;;8
3011;1013;2;completed;;400
3012;1014;2;rejected;;18
3013;1021;11;created;5;0
3014;1022;12;created;80;0
3015;1024;12;accepted;;5
3016;1032;2;accepted;;4
3017;1041;12;completed;;11
3018;1042;2;accepted;;6
3019;1056;2;cancelled;;0
`;

/** Price proposals by offer. Other offers in the state "created" have one pending proposal of their carrier. */
const PROPOSALS: Record<number, [by: 'carrier' | 'owner', euros: number, state: ProposalRecord['state']][]> =
  {
    3003: [['carrier', 75, 'rejected']],
    3004: [
      ['carrier', 80, 'cancelled'],
      ['owner', 70, 'created'],
    ],
    3008: [['carrier', 50, 'accepted']],
  };

/** Pickup days by offer, counted from today. Other offers have the second day of the ride's pickup window. */
const PICKUP_DAYS: Record<number, number> = { 3009: -1, 3011: -1, 3016: -1, 3017: -3, 3018: 0 };

const CANCELLATIONS = [
  { offerId: 3010, authorId: 12, reason: 'can_not_ride_anymore' },
  { offerId: 3018, authorId: 13, reason: 'i_do_not_need_delivery' },
];

/** Seeds offers with their conversations, price proposals, bookings and cancellations. */
export function seedDeals(store: Store): void {
  for (const line of TABLE.trim().split('\n')) seedDeal(store, line);
  for (const { offerId, authorId, reason } of CANCELLATIONS) {
    cancelBooking(store, store.offers.require(offerId), store.users.require(authorId), {
      reason,
      republishRide: false,
      deleteRide: true,
    });
  }
}

function seedDeal(store: Store, line: string): void {
  const [id, rideId, carrierId, state, euros, age] = line.split(';');
  const ride = store.rides.require(Number(rideId));
  const { price, rider_price } = euros ? priceForOwner(Number(euros) * 100) : ride;
  const offer = addOffer(store, ride, store.users.require(Number(carrierId)), {
    id: Number(id),
    state: state as OfferState,
    price,
    rider_price,
  });
  if (['waiting_for_payment', 'accepted', 'completed'].includes(offer.state)) markPaid(store, ride, offer);
  offer.created_at = seedTalk(store, offer, Number(age));
  const firstProposals = offer.state === 'created' ? [['carrier', price / 100, 'created'] as const] : [];
  for (const [index, [by, amount, answer]] of (PROPOSALS[offer.id] ?? firstProposals).entries()) {
    const authorId = by === 'owner' ? ride.owner_id : offer.user_id;
    const proposal = addProposal(store, offer, authorId, priceForOwner(amount * 100));
    // The app looks for the latest proposal, so each one needs its own time, after the first message.
    const created_at = new Date(new Date(offer.created_at).getTime() + (index + 1) * 10).toISOString();
    Object.assign(proposal, { state: answer, is_read: true, created_at } satisfies Partial<ProposalRecord>);
  }
}

function markPaid(store: Store, ride: RideRecord, offer: OfferRecord): void {
  const today = toFrenchDay(store.clock.now());
  const pickupOffset = PICKUP_DAYS[offer.id];
  const pickupDay =
    pickupOffset === undefined ? addDays(ride.from_pickup_day, 1) : addDays(today, pickupOffset);
  offer.pickup_slot = createPart(pickupDay, 'morning');
  offer.deposit_slot = createPart(addDays(pickupDay, 1), 'afternoon');
  offer.booked_amounts = {
    insurance_price: 0,
    coupon_value: 0,
    price_on_wallet: ride.is_automatic ? offer.price : 0,
    wallet_amount_used: 0,
    price_to_pay: ride.is_automatic ? 0 : offer.price,
    checkout_price_to_refund: 0,
  };
  if (offer.state === 'waiting_for_payment') ride.waiting_for_payment_offer_id = offer.id;
  else ride.accepted_offer_id = offer.id;
}
