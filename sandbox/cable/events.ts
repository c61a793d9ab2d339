import type { WebsocketEvent } from '../../src/api/enumerations/realtime';
import type { MarketEvent } from '../events';
import { viewMessage } from '../views/messages';
import type { Viewer } from '../views/viewer';

/** An event as the app receives it, with its name and payload. */
export function viewEvent(viewer: Viewer, event: MarketEvent): { event: string; payload: object } {
  return event.event === 'prepared'
    ? { event: event.name, payload: event.payload }
    : { event: event.event satisfies WebsocketEvent, payload: viewPayload(viewer, event) };
}

function viewPayload(viewer: Viewer, event: Exclude<MarketEvent, { event: 'prepared' }>): object {
  const { store } = viewer;
  switch (event.event) {
    case 'new-message': {
      const message = store.messages.require(event.message_id);
      return { conversation_id: message.conversation_id, message: viewMessage(viewer, message) };
    }
    case 'read-message':
      return { conversation_id: event.conversation_id };
    case 'ride-state-changed':
      return { id: event.ride_id };
    case 'offer-state-changed':
      return { id: event.offer_id };
    case 'offer-proposal-state-changed':
      return { id: event.proposal_id };
    case 'new-offer-proposal': {
      const { id, offer_id } = store.proposals.require(event.proposal_id);
      return { offer_proposal: { id, offer_id } };
    }
    case 'new-conversation':
    case 'payout-succeed':
    case 'payout-failed':
    case 'user-banned':
      return {};
  }
}
