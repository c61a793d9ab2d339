/*
 * Requests the sandbox's pages as a browser or phone would and checks status, content and, where a
 * page changes something, the effect seen through the API. The tests rely on seeded people, rides
 * and tracking numbers, so changes to the seed can break them. Within a test the order of calls
 * matters, because later calls use sessions or data from earlier ones.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { useSandbox } from '../testing';

/**
 * Forms post in this encoding, in which a plus sign means a space. Phone numbers below therefore
 * write their plus as %2B.
 */
const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };

describe('pages that the app opens', () => {
  const { call, signIn } = useSandbox();
  const google = '/api/v1/auth/google_oauth2?auth_origin_url=velmaro%3A%2F%2F&device=mobile' as const;

  test('social sign-in returns to the app with a valid session', async () => {
    const page = await call(`GET ${google}`, undefined, { Referer: 'http://localhost:8081/sign-in' });
    assert.match(page.body, /name="app_origin" value="http:\/\/localhost:8081"/);
    assert.match(page.body, /yanis@velmaro\.test/);

    // On phones, the page redirects to the app's link.
    const { status, headers } = await call(`POST ${google}`, 'account=10', FORM);
    // The form carried no `app_origin`, so the answer is a redirect whose location holds the
    // session.
    assert.equal(status, 303);
    const values = new URL(headers.location ?? '').searchParams;
    const session = {
      'access-token': values.get('auth_token') ?? '',
      client: values.get('client_id') ?? '',
      uid: values.get('uid') ?? '',
    };
    // Using the returned values on the API proves that the session works, not just that the link
    // contains one.
    const { body } = await call('GET /api/v1/auth/validate_token', undefined, session);
    assert.deepEqual([body.data.id, body.data.sign_up_finished], [10, false]);

    // In browsers, the page posts the link to the origin that opened it; an unknown origin gets no message.
    const returned = await call(`POST ${google}`, 'account=new&app_origin=http://localhost:8081', FORM);
    assert.match(returned.body, /postMessage\(\{"source":"velmaro-sandbox","url":"velmaro:\/\/\?auth_token=/);
    assert.match(returned.body, /"http:\/\/localhost:8081"\)/);
    // The unknown origin is ignored rather than refused: the answer is the same redirect that
    // phones get.
    assert.equal((await call(`POST ${google}`, 'account=10&app_origin=https://a.example', FORM)).status, 303);
  });

  test('social sign-in refuses foreign return addresses and accounts of other networks', async () => {
    assert.equal((await call('GET /api/v1/auth/apple?auth_origin_url=https://a.example')).status, 400);
    // The same form succeeds above with account 10, so the refusal comes from the account.
    assert.equal((await call(`POST ${google}`, 'account=1', FORM)).status, 400);
  });

  test('phones can load the glyphs of map labels', async () => {
    const letters = await call(
      'GET /fonts/v1/mapbox/Open%20Sans%20Regular/8192-8447.pbf?access_token=sandbox',
    );
    assert.equal(letters.headers['content-type'], 'application/x-protobuf');
    // The two characters between the names are the bytes that writeField puts before the range:
    // tag 18 for field 2, and length 9 for "8192-8447".
    assert.match(letters.body, /Open Sans Regular.{2}8192-8447/s);
    // Without glyphs, the answer would have fewer than a hundred bytes.
    assert.ok(letters.body.length > 1000);
    // "all" is not a range of two numbers, which the route requires.
    assert.equal((await call('GET /fonts/v1/mapbox/Open%20Sans%20Regular/all.pbf')).status, 404);
  });

  test('the web site signs in the person whose session the app hands over', async () => {
    const { session } = await signIn('alice');
    // Base64 can contain "+", "/" and "=", so it is encoded once more to survive the query and the
    // form unchanged.
    const pack = (record: object) =>
      encodeURIComponent(Buffer.from(JSON.stringify(record)).toString('base64'));
    const payload = pack({ ...session, redirect_url: '/sign-up/phone/edit' });
    assert.match((await call(`GET /las/la?t=${payload}`)).body, /Connecté en tant que Alice Roux/);
    // This number already belongs to someone else. The next call sends another one, and the API
    // then has to show it as verified.
    const taken = await call('POST /las/la', `t=${payload}&phone=%2B33600000001`, FORM);
    assert.match(taken.body, /déjà utilisé/);
    await call('POST /las/la', `t=${payload}&phone=%2B33612345678`, FORM);
    const { body } = await call('GET /api/v1/auth/validate_token', undefined, session);
    assert.deepEqual([body.data.phone, body.data.phone_verified], ['+33612345678', true]);

    assert.equal((await call(`GET /las/la?t=${pack({ ...session, client: 'x' })}`)).status, 401);
    // "//a.example" begins with a slash like a local path, but browsers read it as another host.
    assert.equal(
      (await call(`GET /las/la?t=${pack({ ...session, redirect_url: '//a.example' })}`)).status,
      400,
    );
    assert.equal((await call('GET /las/la?t=nothing')).status, 400);

    // This comes last because the ban affects the calls after it. The session is kept, so the
    // expected answer is 403 for the ban, not the 401 of a wrong session.
    await call('PATCH /sandbox/users/alice@velmaro.test', { banned: true, keep_sessions: true });
    assert.equal((await call('POST /las/la', `t=${payload}&phone=%2B33612345679`, FORM)).status, 403);
  });

  test('a shared link shows a ride only while it is online, and a tracking number its progress', async () => {
    assert.match(
      (await call('GET /ride-public/velo-de-ville-lyon-marseille-1002')).body,
      /De Lyon à Marseille/,
    );
    assert.equal((await call('GET /ride-public/miroir-dore-paris-rouen-1006')).status, 404);
    assert.match((await call('GET /tracking/buyer/VB1032')).body, /Colis collecté/);
    // The digits match the number found above, but the prefix differs, so the buyer's page finds
    // nothing.
    assert.equal((await call('GET /tracking/buyer/VS1032')).status, 404);
  });
});
