/** What rules report to people who are connected, once a change is complete. `to` holds their ids. */
export type MarketEvent = { to: number[] } & (
  | { event: 'new-message'; message_id: number }
  | { event: 'read-message'; conversation_id: number }
  | { event: 'ride-state-changed'; ride_id: number }
  | { event: 'offer-state-changed'; offer_id: number }
  | { event: 'offer-proposal-state-changed' | 'new-offer-proposal'; proposal_id: number }
  | { event: 'new-conversation' | 'payout-succeed' | 'payout-failed' | 'user-banned' }
  /** Written by a test. */
  | { event: 'prepared'; name: string; payload: object }
);

type Listener = (events: MarketEvent[]) => void;

/**
 * Carries events from operations to whoever delivers them. It speaks after every operation, also without events,
 * so that a listener can look at what else has changed, such as sessions that have ended.
 */
export class EventChannel {
  #listeners: Listener[] = [];

  listen(listener: Listener): void {
    this.#listeners.push(listener);
  }

  send(events: MarketEvent[]): void {
    for (const listener of this.#listeners) listener(events);
  }
}
