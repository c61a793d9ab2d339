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
    /** A new id for what stands inside records: objects, photos, waypoints, cancellations. */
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
    /** People whose pay-out is on its way. */
    payOuts: new Set<number>(),
    /** By client. */
    sessions: new Map<string, records.SessionRecord>(),
    /** Moments of counted tries, by what is limited and for whom. */
    tries: new Map<string, number[]>(),
    /** By path. */
    files: new Map<string, records.StoredFile>(),
  };
}

/** Forgets everything; who holds the store goes on holding the right one. */
export function emptyStore(store: Store): void {
  Object.assign(store, createStore(store.clock));
}
