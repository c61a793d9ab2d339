import { checkLimit, countTry, limitFailures } from '../access/limits';
import { OK } from '../http/exchange';
import {
  type Fields,
  isFile,
  readSent,
  toBoolean,
  toDay,
  toFields,
  toText,
  toTextOrNull,
} from '../http/fields';
import { INVALID, invalidFields } from '../refusals';
import { changePassword, editAccount, register, requireCurrentPassword } from '../rules/accounts';
import { findEmailRefusal } from '../rules/emails';
import { confirmPhone, findPhoneHolder, isPhone, PHONE_REFUSAL, writeTextMessage } from '../rules/phones';
import { detectPicture, keepFile } from '../store/files';
import { WEB_ROOT } from '../tables/addresses';
import { viewOwnUser } from '../views/users';
import { operation } from './operation';
import { answerSignedIn } from './sessions';

export const accountOperations = [
  operation('POST /auth', 'V', (call) => {
    const { store, body } = call;
    const user = register(store, {
      changes: readChanges(body),
      password: toPassword(body.password),
      confirmation: toPassword(body.password_confirmation),
    });
    return answerSignedIn(call, user);
  }),

  operation('PUT /auth', 'N', ({ store, user, viewer, body }) => {
    editAccount(store, user, readChanges(body));
    return { data: viewOwnUser(viewer) };
  }),

  operation('PATCH /auth', 'U', ({ store, user, viewer, body }) => {
    const data = isFile(body.avatar) ? body.avatar.data : Buffer.alloc(0);
    const type = detectPicture(data);
    if (!type) throw invalidFields({ avatar: INVALID });
    const previous = user.avatar;
    user.avatar = keepFile(store, { type, data });
    if (previous) store.files.delete(previous);
    user.updated_at = store.clock.now().toISOString();
    return { data: viewOwnUser(viewer) };
  }),

  operation('PUT /auth/password', 'U', ({ store, user, body }) => {
    limitFailures(store, 'wrongPasswords', user.email, () =>
      requireCurrentPassword(user, toPassword(body.current_password)),
    );
    changePassword(user, toPassword(body.password), toPassword(body.password_confirmation));
    return OK;
  }),

  operation('POST /auth/password', 'V', ({ body }) => {
    const address = toText(body.redirect_url);
    if (address && !address.startsWith(`${WEB_ROOT}/`)) throw invalidFields({ redirect_url: INVALID });
    return { message: 'Si un compte existe pour cette adresse, vous allez recevoir un e-mail.' };
  }),

  operation('POST /auth/push_token', 'N', ({ user, body }) => {
    const token = toText(toFields(body.expo_token).token);
    if (token && !user.push_tokens.includes(token)) user.push_tokens.push(token);
    return OK;
  }),

  // Admit banned users and revoked sessions too, because the app deletes its push token at every sign-out.
  operation(
    'DELETE /auth/push_token',
    'N',
    ({ user, body }) => {
      const removed = toText(toFields(body.expo_token).token);
      user.push_tokens = user.push_tokens.filter((token) => token !== removed);
      return OK;
    },
    { evenBanned: true, evenRevoked: true },
  ),

  operation('POST /checkers/email', 'V', ({ store, body }) => {
    const refusal = findEmailRefusal(store, toText(body.email));
    if (refusal) throw invalidFields({ email: refusal });
    return OK;
  }),

  operation('GET /checkers/phone', 'N', ({ store, user, session, query }) => {
    checkLimit(store, 'phoneChecks', session.client);
    countTry(store, 'phoneChecks', session.client);
    const phone = query.get('phone') ?? '';
    if (!isPhone(phone)) throw invalidFields({ phone: PHONE_REFUSAL });
    const holder = findPhoneHolder(store, phone, user);
    return holder ? { errors: { belongs_to: maskEmail(holder.email) } } : OK;
  }),

  operation('POST /users/sms_confirm_code', 'N', ({ store, user, print }) => {
    checkLimit(store, 'textMessages', user.id);
    const { phone, code } = writeTextMessage(store, user);
    countTry(store, 'textMessages', user.id);
    print(`Text message to ${phone}: ${code}`);
    return OK;
  }),

  operation('POST /checkers/phone', 'N', ({ store, user, body }) => {
    const isRight = confirmPhone(store, user, { phone: toText(body.phone), code: toText(body.code) });
    return isRight ? OK : { success: false, errors: { code: ['Le code est incorrect.'] } };
  }),
];

function readChanges(body: Fields) {
  return readSent(body, {
    email: toText,
    phone: toTextOrNull,
    gender: toTextOrNull,
    firstname: toText,
    lastname: toText,
    birthdate: toDay,
    nationality: toTextOrNull,
    business_name: toTextOrNull,
    notification_newsletter: toBoolean,
    customer_role: toTextOrNull,
    accept_cgu: toBoolean,
    accepted_cgu_version: toTextOrNull,
    sign_up_finished: toBoolean,
    bank_account_owner: toTextOrNull,
    bank_account_number: toTextOrNull,
    address1: toTextOrNull,
    address2: toTextOrNull,
    postal_code: toTextOrNull,
    city: toTextOrNull,
    role: toText,
    referred_by_code: toTextOrNull,
    company_legal_status: toTextOrNull,
    company_siret: toTextOrNull,
    company_address1: toTextOrNull,
    company_address2: toTextOrNull,
    company_postal_code: toTextOrNull,
    company_city: toTextOrNull,
  });
}

/** Unlike `toText`, keeps blanks at the ends: they are part of a password. */
function toPassword(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

function maskEmail(email: string): string {
  return email.replace(/^(.).*@/, '$1•••@');
}
