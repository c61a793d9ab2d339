import type { Clock } from '../clock';
import { Collection } from './collection';
import type * as records from './records';

export interface Settings {
  maintenance: boolean;
  mobile_versions: { android: string; ios: string };
  current_cgu_version: string;
  pay_ins: 'normal' | 'hold' | 'fail';
  payouts: 'succeed' | 'fail' | 'silent';
}

export type Store = ReturnType<typeof createStore>;

export function createStore(clock: Clock) {
  const settings: Settings = {
    maintenance: false,
    mobile_versions: { android: '1.54.0', ios: '1.54.0' },
    current_cgu_version: '3',
    pay_ins: 'normal',
    payouts: 'succeed',
  };
  let lastPartId = 0;
  return {
    clock,
    settings,
    /** Creates an id for a part of a record: an object, photo, waypoint or cancellation. */
    newPartId: () => ++lastPartId,
    users: new Collection<records.UserRecord>(),
    companies: new Collection<records.CompanyRecord>(),
    ubos: new Collection<records.UboRecord>(),
    documents: new Collection<records.DocumentRecord>(),
    deliveryPoints: new Collection<records.DeliveryPointRecord>(),
    creditCards: new Collection<records.CreditCardRecord>(),
    textMessages: new Collection<records.TextMessageRecord>(),
    rides: new Collection<records.RideRecord>(),
    offers: new Collection<records.OfferRecord>(),
    proposals: new Collection<records.ProposalRecord>(),
    conversations: new Collection<records.ConversationRecord>(),
    messages: new Collection<records.MessageRecord>(),
    ratings: new Collection<records.RatingRecord>(),
    routes: new Collection<records.RouteRecord>(),
    transactions: new Collection<records.TransactionRecord>(),
    charges: new Collection<records.ChargeRecord>(),
    payIns: new Collection<records.PayInRecord>(),
    cardRegistrations: new Collection<records.CardRegistrationRecord>(),
    /** The ids of users with a pending payout. */
    payOuts: new Set<number>(),
    /** The sessions by their `client`, one of the tokens that the app sends. */
    sessions: new Map<string, records.SessionRecord>(),
    /** The times of counted tries for `access/limits.ts`, by the limit's name and its subject. */
    tries: new Map<string, number[]>(),
    /** Uploaded files by the path under which they are served. */
    files: new Map<string, records.StoredFile>(),
  };
}

/** Deletes all records but keeps the store object, to which other modules hold references. */
export function emptyStore(store: Store): void {
  Object.assign(store, createStore(store.clock));
}
