import { OK } from '../http/exchange';
import { toFields } from '../http/fields';
import { INVALID, invalidFields } from '../refusals';
import { control } from './control';
import { requireByEmail } from './people';

const EVENT_NAMES = [
  'new-message',
  'read-message',
  'offer-state-changed',
  'offer-proposal-state-changed',
  'new-offer-proposal',
  'ride-state-changed',
  'payout-succeed',
  'payout-failed',
  'user-banned',
  'new-conversation',
];

export const eventControls = [
  /** Any event with any record, also such as the marketplace would never send. */
  control('POST /events', ({ store, body, send }) => {
    const to = [requireByEmail(store, body.email).id];
    const name = EVENT_NAMES.find((candidate) => candidate === body.event);
    if (!name) throw invalidFields({ event: INVALID });
    send([{ event: 'prepared', name, payload: toFields(body.payload), to }]);
    return OK;
  }),
];
