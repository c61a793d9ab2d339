/** A realtime event. Rules return it after a change; `to` holds the ids of the users who receive it. */
export type MarketEvent = { to: number[] } & (
  | { event: 'new-message'; message_id: number }
  | { event: 'read-message'; conversation_id: number }
  | { event: 'ride-state-changed'; ride_id: number }
  | { event: 'offer-state-changed'; offer_id: number }
  | { event: 'offer-proposal-state-changed' | 'new-offer-proposal'; proposal_id: number }
  | { event: 'new-conversation' | 'payout-succeed' | 'payout-failed' | 'user-banned' }
  /** An event whose name and payload a test has chosen. */
  | { event: 'prepared'; name: string; payload: object }
);

type Listener = (events: MarketEvent[]) => void;

/**
 * Passes events from operations to the realtime channel. Operations call `send` even without events, so that listeners
 * notice other changes, such as revoked sessions.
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
