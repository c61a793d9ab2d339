import type { WebsocketEvent } from '../enumerations/realtime';
import type { Message } from './message';

type Nothing = Record<string, never>;

/** The payload of each realtime event. */
export interface RealtimeEventPayloads {
  'new-message': { conversation_id: number; message: Message };
  'read-message': { conversation_id: number };
  /** The id of the offer. The next two events contain the ids of the proposal and of the ride. */
  'offer-state-changed': { id: number };
  'offer-proposal-state-changed': { id: number };
  'ride-state-changed': { id: number };
  'new-offer-proposal': { offer_proposal: { id: number; offer_id: number } };
  'new-conversation': Nothing;
  'payout-succeed': Nothing;
  'payout-failed': Nothing;
  'user-banned': Nothing;
}

export type RealtimeEventPayload<Event extends WebsocketEvent = WebsocketEvent> =
  RealtimeEventPayloads[Event];
