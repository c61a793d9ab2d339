import assert from 'node:assert/strict';
import { once } from 'node:events';
import { describe, test } from 'node:test';
import { useSandbox, writeIdentifier } from '../testing';

describe('the realtime channel', () => {
  const { call, signIn, connect } = useSandbox();

  test('confirms a subscription with a valid session of a finished account, and rejects all others', async () => {
    const [sophie, alice] = await Promise.all(['sophie', 'alice'].map(signIn));
    assert.ok(sophie && alice);
    const { socket, say, next } = connect();
    assert.deepEqual(await next(), { type: 'welcome' });
    assert.equal(socket.protocol, 'actioncable-v1-json');
    const identifier = writeIdentifier(sophie.session);
    const cases: [identifier: string, type: string][] = [
      [identifier, 'confirm_subscription'],
      [identifier, 'confirm_subscription'],
      [writeIdentifier({ ...sophie.session, 'access-token': 'x' }), 'reject_subscription'],
      [writeIdentifier(alice.session), 'reject_subscription'],
      [identifier.replace('Web', 'Other'), 'reject_subscription'],
    ];
    for (const [sent, type] of cases) {
      say({ command: 'subscribe', identifier: sent });
      assert.deepEqual(await next(), { identifier: sent, type });
    }
    // Two subscriptions with the same identifier get each event once.
    await call('POST /sandbox/events', { email: 'sophie@velmaro.test', event: 'payout-succeed' });
    assert.deepEqual(await next(), { identifier, message: { event: 'payout-succeed', payload: {} } });
    say({ command: 'unsubscribe', identifier });
    say({ command: 'subscribe', identifier: 'x' });
    assert.equal((await next()).type, 'reject_subscription');
    await call('POST /sandbox/events', { email: 'sophie@velmaro.test', event: 'payout-succeed' });
    say({ command: 'subscribe', identifier: 'y' });
    assert.equal((await next()).identifier, 'y');
  });

  test('disconnects when a session is revoked; a banned user gets "user-banned" first', async () => {
    for (const [end, frames] of [
      [() => call('DELETE /sandbox/sessions', { email: 'sophie@velmaro.test' }), ['disconnect']],
      [
        () => call('PATCH /sandbox/users/sophie@velmaro.test', { banned: true }),
        ['user-banned', 'disconnect'],
      ],
    ] as const) {
      const sophie = await signIn('sophie');
      const { socket, say, next } = connect();
      await next();
      say({ command: 'subscribe', identifier: writeIdentifier(sophie.session) });
      await next();
      const closed = once(socket, 'close');
      await end();
      for (const expected of frames) {
        const { type, message, reason } = await next();
        assert.equal(type ?? message?.event, expected);
        assert.equal(reason, type && 'unauthorized');
      }
      await closed;
    }
  });

  test('refuses connections from web pages of unknown origins', async () => {
    const { socket } = connect({ origin: 'https://elsewhere.example' });
    const [error] = await once(socket, 'error');
    assert.match(String(error), /403/);
  });
});
