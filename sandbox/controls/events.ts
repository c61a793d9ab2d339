import type { WebsocketEvent } from '../../src/api/enumerations/realtime';
import { OK } from '../http/exchange';
import { toFields } from '../http/fields';
import { INVALID, invalidFields } from '../refusals';
import { control } from './control';
import { requireByEmail } from './people';

/** A record instead of a list, so that the compiler reports a missing event. */
const EVENT_NAMES: Record<WebsocketEvent, true> = {
  'new-message': true,
  'read-message': true,
  'offer-state-changed': true,
  'offer-proposal-state-changed': true,
  'new-offer-proposal': true,
  'ride-state-changed': true,
  'payout-succeed': true,
  'payout-failed': true,
  'user-banned': true,
  'new-conversation': true,
};

export const eventControls = [
  /** Sends any event with any payload, also one that the marketplace itself would never send. */
  control('POST /events', ({ store, body, send }) => {
    const to = [requireByEmail(store, body.email).id];
    const name = Object.keys(EVENT_NAMES).find((candidate) => candidate === body.event);
    if (!name) throw invalidFields({ event: INVALID });
    send([{ event: 'prepared', name, payload: toFields(body.payload), to }]);
    return OK;
  }),
];
