import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { addDays, toFrenchDateTime, toFrenchDay } from '../clock';
import { useSandbox } from '../testing';

const NEWCOMER = {
  sign_up_finished: true,
  email: 'Zelda@example.test',
  password: 'Secret-12',
  password_confirmation: 'Secret-12',
  accept_cgu: true,
  notification_newsletter: false,
  role: 'customer',
  customer_role: 'sender',
  gender: 'F',
  firstname: 'Zelda',
  lastname: 'Martin',
  birthdate: '1995-02-03',
  referred_by_code: '',
};
const PNG = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
const PDF = Buffer.from('%PDF-1.4');

describe('accounts', () => {
  const { call, signIn } = useSandbox();

  test('sign-in has one error for wrong passwords, unknown addresses and bans, and stops after ten tries', async () => {
    const attempt = (email: string, password: string) =>
      call('POST /api/v1/auth/sign_in', { email, password });
    const { status, headers, body } = await attempt(' SOPHIE@velmaro.test', 'Velmaro1!');
    assert.deepEqual([status, headers.uid, body.data.id], [200, 'sophie@velmaro.test', 1]);
    for (const email of ['sophie@velmaro.test', 'nobody@velmaro.test', 'victor@velmaro.test']) {
      const refused = await attempt(email, email.startsWith('victor') ? 'Velmaro1!' : 'wrong');
      assert.deepEqual([refused.status, refused.body], [401, { error: 'Identifiants invalides.' }]);
    }
    for (let count = 1; count < 10; count += 1) await attempt('sophie@velmaro.test', 'wrong');
    assert.equal((await attempt('sophie@velmaro.test', 'Velmaro1!')).status, 429);
    assert.equal((await attempt('karim@velmaro.test', 'Velmaro1!')).status, 200);
    await call('POST /sandbox/clock', { advance_seconds: 601 });
    assert.equal((await attempt('sophie@velmaro.test', 'Velmaro1!')).status, 200);
  });

  test('a new user gets access to the marketplace only after confirming a phone number', async () => {
    const registered = await call('POST /api/v1/auth', NEWCOMER);
    const { data } = registered.body;
    assert.deepEqual(
      [data.email, data.sign_up_finished, data.phone_verified, data.accepted_cgu_version, data.customer_role],
      ['zelda@example.test', true, false, '3', 'sender'],
    );
    const { 'access-token': token, client, uid } = registered.headers as Record<string, string>;
    const zelda = (target: `${string} /${string}`, body?: object) =>
      call(target, body, { 'access-token': token ?? '', client: client ?? '', uid: uid ?? '' });

    assert.equal((await zelda('POST /api/v1/users/sms_confirm_code')).status, 422);
    const taken = await zelda('GET /api/v1/checkers/phone?phone=%2B33%206%2000%2000%2000%2001&roll=customer');
    assert.deepEqual(taken.body, { errors: { belongs_to: 's•••@velmaro.test' } });
    assert.equal((await zelda('GET /api/v1/checkers/phone?phone=0612&roll=customer')).status, 422);

    const phone = '+33 6 12 34 56 78';
    await zelda('PUT /api/v1/auth', { phone });
    await zelda('POST /api/v1/users/sms_confirm_code');
    const { body: message } = await call('GET /sandbox/sms?email=zelda@example.test');
    const wrong = await zelda('POST /api/v1/checkers/phone', { phone, code: 'x' });
    assert.deepEqual(
      [wrong.status, wrong.body],
      [200, { success: false, errors: { code: ['Le code est incorrect.'] } }],
    );
    assert.equal((await zelda('GET /api/v1/delivery_points')).status, 403);
    assert.equal(
      (await zelda('POST /api/v1/checkers/phone', { phone, code: message.code })).body.success,
      true,
    );
    assert.equal((await zelda('GET /api/v1/delivery_points')).status, 200);

    // The same number without blanks stays confirmed; another number has to be confirmed again.
    assert.equal((await zelda('PUT /api/v1/auth', { phone: '+33612345678' })).body.data.phone_verified, true);
    assert.equal(
      (await zelda('PUT /api/v1/auth', { phone: '+33612345679' })).body.data.phone_verified,
      false,
    );
  });

  test('registration returns an error text for each invalid field', async () => {
    const minor = `${new Date().getFullYear() - 17}-01-01`;
    const cases: [changes: object, errors: Record<string, string[]>][] = [
      [{ email: 'sophie@velmaro.test' }, { email: ['Cette adresse e-mail est déjà utilisée.'] }],
      [{ birthdate: minor }, { birthdate: ['Vous devez avoir plus de 18 ans pour pouvoir vous inscrire.'] }],
      [{ referred_by_code: 'NOBODY' }, { referred_by_code: ["Ce code de parrainage n'existe pas."] }],
      [
        { password: 'secret-12', firstname: '' },
        {
          firstname: ['est invalide'],
          password: ['est invalide'],
          password_confirmation: ['est invalide'],
        },
      ],
      [{ role: 'admin' }, { role: ['est invalide'] }],
    ];
    for (const [changes, errors] of cases) {
      const { status, body } = await call('POST /api/v1/auth', { ...NEWCOMER, ...changes });
      assert.equal(status, 422);
      assert.deepEqual(body, {
        error: Object.values(errors)[0]?.[0],
        errors: { ...errors, full_messages: Object.values(errors).flat() },
      });
    }
    assert.equal((await call('POST /api/v1/auth', { ...NEWCOMER, referred_by_code: 'sophie' })).status, 200);
  });

  test('a user who signs up with a social network finishes the registration in the app', async () => {
    const yanis = await signIn('yanis');
    const company = {
      company_siret: '80000000000000',
      company_city: 'Lyon',
      business_name: 'Faure Transports',
    };
    await yanis('PUT /auth', { ...NEWCOMER, email: undefined, role: 'company_owner', ...company });
    const { body } = await yanis('PUT /auth', { sign_up_finished: true });
    assert.deepEqual(
      [body.data.role, body.data.customer_role, body.data.company.title, body.data.company.siret],
      ['company_owner', null, 'Faure Transports', '80000000000000'],
    );
    assert.equal((await yanis('PUT /auth', { role: 'customer' })).body.data.role, 'company_owner');
  });

  test('a profile edit cannot change validated fields, the balance, a ban or the id', async () => {
    const karim = await signIn('karim');
    const { body } = await karim('PUT /auth', {
      firstname: 'Carl',
      gender: 'F',
      bank_account_number: 'FR00',
      city: 'Nice',
      nationality: 'be',
      balance: 1_000_000,
      banned_at: null,
      id: 1,
    });
    const { id, firstname, gender, bank_account_number, city, nationality, balance } = body.data;
    assert.deepEqual(
      [id, firstname, gender, bank_account_number, city, nationality, balance],
      [2, 'Karim', 'M', 'FR7630006000011234567890189', 'Nice', 'FR', 1250],
    );
  });

  test('a new e-mail address replaces the old one only after its confirmation', async () => {
    const lea = await signIn('lea');
    assert.equal((await lea('PUT /auth', { email: 'lea@example.test' })).body.data.email, 'lea@velmaro.test');
    const { body } = await call('PATCH /sandbox/users/lea%40velmaro.test', { confirm_email: true });
    assert.equal(body.email, 'lea@example.test');
    assert.equal((await lea('GET /auth/validate_token')).status, 200);
  });

  test('a password can be changed only with the current password', async () => {
    const sophie = await signIn('sophie');
    const change = (current_password: string, password: string, password_confirmation = password) =>
      sophie('PUT /auth/password', { current_password, password, password_confirmation });
    assert.equal((await change('wrong', 'Secret-12')).body.error, 'Le mot de passe actuel est incorrect.');
    assert.equal(
      (await change('Velmaro1!', 'Secret-12', 'x')).body.error,
      'Les mots de passe ne correspondent pas.',
    );
    assert.equal((await change('Velmaro1!', 'weak')).status, 422);
    assert.equal((await change('Velmaro1!', 'Secret-12')).status, 200);
    const signedIn = { email: 'sophie@velmaro.test', password: 'Secret-12' };
    assert.equal((await call('POST /api/v1/auth/sign_in', signedIn)).status, 200);
    assert.equal((await sophie('GET /auth/validate_token')).status, 200);
  });

  test('a ban revokes the sessions; a banned user whose session is kept can only read', async () => {
    const [tom, lea] = [await signIn('tom'), await signIn('lea')];
    await call('PATCH /sandbox/users/tom@velmaro.test', { banned: true });
    await call('PATCH /sandbox/users/lea@velmaro.test', { banned: true, keep_sessions: true });
    assert.equal((await tom('GET /auth/validate_token')).status, 401);
    assert.notEqual((await lea('GET /auth/validate_token')).body.data.banned_at, null);
    assert.equal((await lea('PUT /auth', { city: 'Nice' })).status, 403);
  });

  test('an account can be deleted unless it has a running ride or money in the wallet', async () => {
    const [lea, paul] = [await signIn('lea'), await signIn('paul')];
    await call('PATCH /sandbox/users/hugo@velmaro.test', { balance: 500 });
    const obstacles = { paul: 'ride_running', hugo: 'positive_balance' };
    for (const [name, reason] of Object.entries(obstacles)) {
      const person = await signIn(name);
      const { id } = (await person('GET /auth/validate_token')).body.data;
      assert.deepEqual((await person(`GET /users/${id}/can_delete`)).body, { available: false, reason });
      assert.equal((await person(`DELETE /users/${id}`)).status, 422);
    }
    assert.equal((await paul('DELETE /users/3')).status, 403);
    assert.deepEqual((await lea('GET /users/3/can_delete')).body, { available: true, reason: null });
    assert.equal((await lea('DELETE /users/3')).status, 200);
    assert.equal((await lea('GET /auth/validate_token')).status, 401);
    assert.equal((await paul('GET /users/3/public_profile')).body.user.nickname, 'Compte supprimé');
  });

  test('uploads are refused if the avatar is no image or a document lacks its type or expiry date', async () => {
    const lea = await signIn('lea');
    const send = (target: `${string} /${string}`, values: Record<string, string | Buffer>) => {
      const form = new FormData();
      for (const [name, value] of Object.entries(values)) {
        if (typeof value === 'string') form.append(name, value);
        else form.append(name, new Blob([new Uint8Array(value)]), 'file');
      }
      return lea(target, form);
    };
    assert.equal((await send('PATCH /auth', { avatar: PDF })).status, 422);
    const { avatar } = (await send('PATCH /auth', { avatar: PNG })).body.data;
    const picture = await call(`GET ${new URL(avatar).pathname}` as `GET /${string}`);
    assert.equal(picture.headers['content-type'], 'image/png');

    const proof = {
      'document[mangopay_type]': 'IDENTITY_PROOF',
      'document[attachment1]': PNG,
      'document[attachment2]': PDF,
    };
    assert.equal((await send('POST /auth/documents', proof)).status, 422);
    assert.equal(
      (await send('POST /auth/documents', { ...proof, 'document[document_type]': 'ci' })).status,
      200,
    );
    const { documents } = (await lea('GET /auth/validate_token')).body.data;
    assert.equal(documents[0].state, 'created');
    const examine = (decision: object) => call(`PATCH /sandbox/documents/${documents[0].id}`, decision);
    const { body: failed } = await examine({ state: 'failed', deny_reason: 'DOCUMENT_EXPIRED' });
    assert.deepEqual([failed.state, failed.deny_reason], ['failed', 'DOCUMENT_EXPIRED']);
    assert.equal((await lea('GET /auth/validate_token')).body.data.identity_validated, false);
    assert.equal((await examine({ state: 'succeeded' })).body.deny_reason, null);
    assert.equal((await lea('GET /auth/validate_token')).body.data.identity_validated, true);

    const licence = { 'document[mangopay_type]': 'DRIVING_LICENCE', 'document[attachment1]': PNG };
    const [today, tomorrow] = [0, 1].map((days) =>
      // The app sends the start of the day in French time, which is the evening before in UTC.
      new Date(toFrenchDateTime(addDays(toFrenchDay(new Date()), days), '00:00:00')).toISOString(),
    );
    const sendLicence = async (day = '') =>
      (await send('POST /documents', { ...licence, 'document[expired_at]': day })).status;
    assert.deepEqual([await sendLicence(today), await sendLicence(tomorrow)], [422, 200]);
  });

  test('beneficial owners cannot be edited once their declaration is submitted, until it is refused', async () => {
    const [marc, nora] = [await signIn('marc'), await signIn('nora')];
    const { body: ubos } = await marc('GET /companies/1/ubos');
    assert.equal(ubos.length, 2);
    const { id, ubo_declaration: declaration, ...fields } = ubos[0];
    assert.equal((await nora('GET /companies/1/ubos')).status, 403);
    assert.equal((await marc('POST /companies/1/ubos', { ubo: { ...fields, city: '' } })).status, 422);
    const added = await marc('POST /companies/1/ubos', { ubo: { ...fields, country: 'be' } });
    assert.deepEqual([added.body.country, added.body.ubo_declaration], ['BE', declaration]);
    assert.equal((await marc(`PUT /companies/1/ubos/${id}`, { ...ubos[0], city: 'Nice' })).body.city, 'Nice');
    assert.equal((await marc(`DELETE /companies/1/ubos/${id}`)).status, 200);
    assert.equal((await marc(`POST /companies/1/ubo_declarations/${declaration.id}/submit`)).status, 200);
    assert.equal((await marc('POST /companies/1/ubos', { ubo: fields })).status, 422);
    await call('PATCH /sandbox/companies/1', { declaration_state: 'refused' });
    assert.equal((await marc('POST /companies/1/ubos', { ubo: fields })).status, 200);

    // The app sends the whole company record: changes of `id` and `kyc_validated` are ignored.
    const { company } = (await nora('GET /auth/validate_token')).body.data;
    const edited = await nora('PUT /companies/2', {
      ...company,
      siret: '80000000000000',
      id: 1,
      kyc_validated: true,
    });
    assert.deepEqual(
      [edited.body.id, edited.body.siret, edited.body.kyc_validated],
      [2, '80000000000000', false],
    );
  });
});
