import assert from 'node:assert/strict';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, test } from 'node:test';
import { useSandbox } from '../testing';

describe('the sandbox without the exported app', () => {
  const { call } = useSandbox({ appOrigins: ['https://preview.example'] });

  test('answers 403 to unknown hosts and origins', async () => {
    const cases: [headers: Record<string, string>, status: number][] = [
      [{}, 200],
      [{ Origin: 'http://localhost:8081' }, 200],
      [{ Origin: 'http://127.0.0.1' }, 200],
      [{ Origin: 'https://preview.example' }, 200],
      [{ Host: '10.0.2.2:4010', Origin: 'http://10.0.2.2:4010' }, 200],
      [{ Origin: 'https://elsewhere.example' }, 403],
      [{ Origin: 'http://localhost.elsewhere.example' }, 403],
      [{ Origin: 'null' }, 403],
      [{ Host: 'elsewhere.example' }, 403],
      [{ Host: 'localhost:99999' }, 403],
    ];
    for (const [headers, status] of cases) {
      const reply = await call('POST /sandbox/reset', undefined, headers);
      assert.equal(reply.status, status, JSON.stringify(headers));
    }
  });

  test('sends CORS headers with which web pages can read errors and session headers', async () => {
    const { status, headers } = await call('GET /api/v1/nothing', undefined, {
      Origin: 'http://localhost:8081',
    });
    assert.equal(status, 404);
    assert.equal(headers['access-control-allow-origin'], 'http://localhost:8081');
    assert.match(headers['access-control-expose-headers'] ?? '', /access-token/);
    assert.equal(
      (await call('OPTIONS /api/v1/auth', undefined, { Origin: 'http://localhost:8081' })).status,
      204,
    );
  });

  test('refuses bodies that are too large or unreadable, and still answers the next request', async () => {
    const tooLarge = { text: 'a'.repeat(2_100_000) };
    assert.equal((await call('POST /api/v1/auth/sign_in', tooLarge)).status, 413);
    assert.equal((await call('POST /api/v1/auth/sign_in', '{"email"')).status, 400);
    assert.equal((await call('GET /')).status, 200);
  });

  test('applies a prepared answer, delay or lost connection to as many requests as the test has set', async () => {
    const path = '/api/v1/*';
    await call('POST /sandbox/answers', {
      method: 'GET',
      path,
      times: 2,
      status: 500,
      body: { error: 'Boum' },
    });
    await call('POST /sandbox/answers', { path, delay_ms: 60 });
    await call('POST /sandbox/answers', { path, drop: true });

    for (const reply of [await call('GET /api/v1/mobile_versions'), await call('GET /api/v1/routes')]) {
      assert.deepEqual([reply.status, reply.body], [500, { error: 'Boum' }]);
    }
    const start = performance.now();
    assert.equal((await call('GET /api/v1/mobile_versions')).status, 200);
    assert.ok(performance.now() - start >= 55);
    await assert.rejects(call('GET /api/v1/mobile_versions'));
    assert.equal((await call('GET /api/v1/mobile_versions')).status, 200);

    assert.equal((await call('POST /sandbox/answers', { path: '/sandbox/reset', status: 500 })).status, 422);
  });

  test('logs requests without their secrets', async () => {
    await call('POST /api/v1/auth/sign_in', { email: 'sophie@velmaro.test', password: 'Velmaro1!' });
    await call('GET /api/v1/delivery_points?state[]=published&state[]=expired');
    const { body: entries } = await call('GET /sandbox/requests');
    assert.deepEqual(
      entries.map(({ path, query, body, status }: Record<string, unknown>) => [path, query, body, status]),
      [
        ['/api/v1/auth/sign_in', {}, { email: 'sophie@velmaro.test', password: '•••' }, 200],
        ['/api/v1/delivery_points', { 'state[]': ['published', 'expired'] }, {}, 401],
      ],
    );
    const { body: later } = await call(`GET /sandbox/requests?after=${entries[0].n}&path=/api/v1/*`);
    assert.equal(later.length, 1);
  });

  test('answers 503 at "/" during maintenance, while the API still answers', async () => {
    await call('PATCH /sandbox/settings', { maintenance: true, mobile_versions: { ios: '2.0.0' } });
    assert.equal((await call('GET /')).status, 503);
    assert.deepEqual((await call('GET /api/v1/mobile_versions')).body, { android: '1.54.0', ios: '2.0.0' });
  });

  test('moves its clock to a given time, but refuses times that are missing or too far away', async () => {
    const start = Date.now();
    await call('POST /sandbox/clock', { advance_seconds: 86_400 });
    const { body } = await call('GET /sandbox/clock');
    const dayBefore = new Date(body.now).getTime() - 86_400_000;
    assert.ok(start <= dayBefore && dayBefore <= Date.now());
    assert.equal((await call('POST /sandbox/clock', { now: '2001-01-01' })).status, 422);
    assert.equal((await call('POST /sandbox/clock', {})).status, 422);
  });
});

describe('the sandbox with the exported app', () => {
  const folder = mkdtempSync(join(tmpdir(), 'sandbox-app-'));
  const hash = 'a'.repeat(32);
  writeFileSync(join(folder, 'index.html'), '<title>App</title>');
  writeFileSync(join(folder, `index-${hash}.js`), '1');
  const { call } = useSandbox({ app: folder });
  const navigation = { 'Sec-Fetch-Mode': 'navigate' };

  test('answers page navigations with the app, except to its own pages and the API', async () => {
    const cases: [path: `/${string}`, headers: Record<string, string>, status: number, content: RegExp][] = [
      ['/', navigation, 200, /<title>App/],
      ['/', {}, 200, /Bac à sable/],
      ['/profile/edit', navigation, 200, /<title>App/],
      ['/profile/edit', {}, 404, /Introuvable/],
      ['/cgu', navigation, 200, /Conditions générales/],
      ['/api/v1/nothing', navigation, 404, /Introuvable/],
      [`/index-${hash}.js`, {}, 200, /^1$/],
      ['/%2e%2e/%2e%2e/etc/hostname', {}, 404, /Introuvable/],
    ];
    for (const [path, headers, status, content] of cases) {
      const reply = await call(`GET ${path}`, undefined, headers);
      const text = typeof reply.body === 'string' ? reply.body : JSON.stringify(reply.body);
      assert.equal(reply.status, status, path);
      assert.match(text, content, path);
    }
  });

  test('lets browsers cache only files that have a content hash in their name', async () => {
    const script = await call(`GET /index-${hash}.js`);
    assert.equal(script.headers['content-type'], 'text/javascript; charset=utf-8');
    assert.match(script.headers['cache-control'] ?? '', /immutable/);
    assert.equal((await call('GET /', undefined, navigation)).headers['cache-control'], 'no-cache');
  });
});
