import { openSession } from '../access/sessions';
import { OK } from '../http/exchange';
import { isList, toBoolean, toInteger, toText, toTextOrNull } from '../http/fields';
import { INVALID, invalidFields, notFound, notPossible } from '../refusals';
import { banUser, revokeSessions } from '../rules/accounts';
import { confirmEmail, findByEmail } from '../rules/emails';
import { comparePhones } from '../rules/phones';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { viewOwnUser } from '../views/users';
import { control } from './control';

export const peopleControls = [
  control('POST /sessions', ({ store, body, address }) => {
    const user = requireByEmail(store, body.email);
    if (user.banned_at || user.removed_at) throw notPossible();
    return { headers: openSession(store, user), user: viewOwnUser({ store, user, address }) };
  }),

  control('DELETE /sessions', ({ store, body }) => {
    revokeSessions(store, body.email === undefined ? undefined : requireByEmail(store, body.email));
    return OK;
  }),

  control('GET /sms', ({ store, query }) => {
    const phone = query.get('phone');
    const user = phone === null ? requireByEmail(store, query.get('email')) : undefined;
    const message = store.textMessages
      .filter((item) => (user ? item.user_id === user.id : comparePhones(item.phone, phone)))
      .at(-1);
    if (!message) throw notFound();
    return { code: message.code, at: message.created_at };
  }),

  control('PATCH /users/:email', ({ store, params, body, address, send }) => {
    const user = requireByEmail(store, params.email);
    if (toBoolean(body.banned)) {
      send(banUser(store, user, { keepSessions: toBoolean(body.keep_sessions) }));
    } else if (body.banned !== undefined) {
      user.banned_at = null;
    }
    if (body.balance !== undefined) user.balance = requireCents(body.balance);
    if (body.customer_role !== undefined) user.customer_role = readCustomerRole(body.customer_role);
    if (body.accepted_cgu_version !== undefined) {
      user.accepted_cgu_version = toTextOrNull(body.accepted_cgu_version);
    }
    if (body.identity_validated !== undefined) user.identity_validated = toBoolean(body.identity_validated);
    if (body.kyc_validated !== undefined) user.kyc_validated = toBoolean(body.kyc_validated);
    if (toBoolean(body.confirm_email)) confirmEmail(store, user);
    if (isList(body.credit_cards)) {
      for (const card of store.creditCards.filter(({ user_id }) => user_id === user.id)) {
        store.creditCards.delete(card.id);
      }
    }
    return viewOwnUser({ store, user, address });
  }),
];

export function requireByEmail(store: Store, email: unknown): UserRecord {
  const user = findByEmail(store, toText(email));
  if (!user) throw notFound();
  return user;
}

function requireCents(value: unknown): number {
  const cents = toInteger(value);
  if (cents === null || cents < 0) throw invalidFields({ balance: INVALID });
  return cents;
}

function readCustomerRole(value: unknown): UserRecord['customer_role'] {
  if (value === null || value === 'sender' || value === 'rider') return value;
  throw invalidFields({ customer_role: INVALID });
}
