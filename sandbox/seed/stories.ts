import { addDays, toFrenchDateTime, toFrenchDay } from '../clock';
import { bookOffer } from '../rules/bookings';
import { answerCancellation, cancelBooking, withdrawOffer } from '../rules/cancellations';
import { applyCoupon, chooseInsurance } from '../rules/checkout';
import { addMessage, getConversation, markRead } from '../rules/conversations';
import { confirmDelivery, confirmPickup } from '../rules/deliveries';
import { addOffer } from '../rules/first-offers';
import { answerProposal, propose } from '../rules/proposals';
import { rateParty } from '../rules/ratings';
import type { PaymentMeans } from '../rules/wallet';
import type { OfferRecord, RideRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { createDeliveryInformation } from './delivery-information';
import { createPart } from './slots';

/** Minutes before now, or days before today and a French time: "2 18:05". */
type Moment = number | `${number} ${number}:${number}`;

interface Scene {
  store: Store;
  ride: RideRecord;
  offer: OfferRecord;
  /** The person who takes the step. */
  user: UserRecord;
}

/** The steps of which stories consist. Each one calls the marketplace's rules, like the same action in the app. */
const ACTS = {
  says({ store, offer, user }: Scene, text: string) {
    addMessage(store, getConversation(store, offer), user.id, text);
  },
  /** `euros` is what the owner pays or, if the carrier proposes, what the carrier gets. */
  proposes({ store, offer, user }: Scene, euros: number) {
    propose(store, offer, user, euros * 100);
  },
  accepts: (scene: Scene) => answerLatest(scene, 'accepted'),
  refuses: (scene: Scene) => answerLatest(scene, 'rejected'),
  withdraws: ({ store, offer }: Scene) => void withdrawOffer(store, offer),
  adds: ({ offer }: Scene, coupon: string) => applyCoupon(offer, coupon),
  insures: ({ store, offer }: Scene, planId: number) => chooseInsurance(store, offer, planId),
  books({ store, ride, offer }: Scene, means: PaymentMeans = 'credit_card') {
    ride.delivery_information ??= createDeliveryInformation(store, ride);
    bookOffer(store, offer, means);
    // Replace the random confirmation code by one that is the same at each start.
    ride.delivery_confirmation_code = String(1000 + ((ride.id * 37) % 9000));
  },
  picksUp: ({ store, offer }: Scene) => void confirmPickup(store, offer),
  confirmsDelivery: ({ store, offer }: Scene) => void confirmDelivery(store, offer),
  cancels({ store, offer, user }: Scene, reason: string, next: 'republish' | 'delete' = 'delete') {
    const flags = { republishRide: next === 'republish', deleteRide: next === 'delete' };
    cancelBooking(store, offer, user, { reason, ...flags });
  },
  agrees: (scene: Scene) => answerCancelling(scene, 'validate'),
  contests: (scene: Scene) => answerCancelling(scene, 'contest'),
  rates({ store, offer, user }: Scene, rating: number, comment: string) {
    rateParty(store, offer, user, { rating, comment });
  },
};

type Acts = typeof ACTS;
type Details<Act> = Act extends (scene: Scene, ...details: infer Given) => void ? Given : never;
export type Step = {
  [Name in keyof Acts]: [at: Moment, who: 'owner' | 'carrier', act: Name, ...details: Details<Acts[Name]>];
}[keyof Acts];

export interface Story {
  /** The id of the offer. The conversation's id is higher by `CONVERSATION_DISTANCE`. */
  id: number;
  ride: number;
  carrier: number;
  /** Days of pick-up and delivery, counted from today. */
  days?: [pickup: number, delivery: number];
  /** Whether messages that came after a person's last step are still unread. */
  isUnread?: boolean;
  steps: Step[];
}

const CONVERSATION_DISTANCE = 2000;

/** Seeds a deal by taking its steps one after the other, each with the clock set to its time. */
export function playStory(store: Store, { id, ride: rideId, carrier, days, isUnread, steps }: Story): void {
  const { clock } = store;
  const [now, ride] = [clock.now(), store.rides.require(rideId)];
  const today = toFrenchDay(now);
  const toMoment = (at: Moment) => {
    if (typeof at === 'number') return new Date(now.getTime() - at * 60_000);
    const [age, time] = at.split(' ');
    return new Date(toFrenchDateTime(addDays(today, -Number(age)), `${time}:00`));
  };
  const begun = toMoment(steps[0]?.[0] ?? 0).toISOString();
  const offer = addOffer(store, ride, store.users.require(carrier), { id, created_at: begun });
  const conversation = store.conversations.add({
    id: id + CONVERSATION_DISTANCE,
    offer_id: id,
    trashed_by: [],
    last_activity_at: begun,
    created_at: begun,
  });
  if (days) {
    offer.pickup_slot = createPart(addDays(today, days[0]), 'morning');
    offer.deposit_slot = createPart(addDays(today, days[1]), 'afternoon');
  }
  for (const [at, who, act, ...details] of steps) {
    const user = store.users.require(who === 'owner' ? ride.owner_id : carrier);
    const perform = ACTS[act] as (scene: Scene, ...details: unknown[]) => void;
    clock.runAt(toMoment(at), () => {
      markRead(store, conversation, user.id);
      perform({ store, ride, offer, user }, ...details);
    });
  }
  if (!isUnread) for (const userId of [ride.owner_id, carrier]) markRead(store, conversation, userId);
}

function answerLatest({ store, offer, user }: Scene, answer: 'accepted' | 'rejected'): void {
  const proposalId = store.proposals.filter(({ offer_id }) => offer_id === offer.id).at(-1)?.id ?? 0;
  answerProposal(store, offer, { proposalId, user, answer });
}

function answerCancelling({ store, offer, user }: Scene, answer: 'validate' | 'contest'): void {
  answerCancellation(store, offer, { id: offer.cancellation?.id ?? 0, user, answer });
}
