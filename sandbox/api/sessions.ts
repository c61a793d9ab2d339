import { limitFailures } from '../access/limits';
import { openSession } from '../access/sessions';
import { toText } from '../http/fields';
import { jsonAnswer } from '../http/exchange';
import { requireCredentials } from '../rules/accounts';
import type { UserRecord } from '../store/records';
import { viewOwnUser } from '../views/users';
import { type Call, operation } from './operation';

export const sessionOperations = [
  operation('GET /auth/validate_token', 'N', ({ viewer }) => ({ data: viewOwnUser(viewer) })),

  operation('POST /auth/sign_in', 'V', (call) => {
    const email = toText(call.body.email).toLowerCase();
    const password = typeof call.body.password === 'string' ? call.body.password : '';
    const user = limitFailures(call.store, 'wrongPasswords', email, () =>
      requireCredentials(call.store, email, password),
    );
    return answerSignedIn(call, user);
  }),

  operation('GET /mobile_versions', 'V', ({ store }) => store.settings.mobile_versions),
];

/** Opens a session and returns its tokens in the answer's headers. */
export function answerSignedIn({ store, address }: Call, user: UserRecord) {
  const headers = openSession(store, user);
  return jsonAnswer({ data: viewOwnUser({ store, user, address }) }, { headers });
}
