import assert from 'node:assert/strict';
import { once } from 'node:events';
import { type IncomingHttpHeaders, request } from 'node:http';
import { after, before, beforeEach } from 'node:test';
import { type ClientOptions, WebSocket } from 'ws';
import { createApiClient } from '../src/api/createApiClient';
import type { SessionHeaders } from './access/sessions';
import { type Sandbox, startSandbox } from './main';

interface Reply {
  status: number | undefined;
  headers: IncomingHttpHeaders;
  /** The JSON body, or the text of anything else. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- tests read the members that they assert on
  body: any;
}

interface Frame {
  type?: string;
  identifier?: string;
  reason?: string;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each event has its own record
  message?: { event: string; payload: any };
}

const CABLE_PROTOCOLS = ['actioncable-v1-json', 'actioncable-unsupported'];

type Target = `${string} /${string}`;
type Body = object | string | FormData;

/** Starts a sandbox for the tests of one file and resets it before each test. */
export function useSandbox(options: Parameters<typeof startSandbox>[0] = {}) {
  let sandbox: Sandbox;

  // `fetch` would overwrite headers that the tests set, such as `Host`.
  async function call(target: Target, body?: Body, headers: Record<string, string> = {}): Promise<Reply> {
    const [method, path = ''] = target.split(/ (.*)/);
    const { content, type } = await encode(body);
    return new Promise((resolve, reject) => {
      const sent = request(
        sandbox.url + path,
        {
          method,
          headers: { 'Content-Length': Buffer.byteLength(content), 'Content-Type': type, ...headers },
        },
        async (response) => {
          try {
            const text = Buffer.concat(await response.toArray()).toString('utf8');
            const isJson = response.headers['content-type']?.startsWith('application/json');
            resolve({
              status: response.statusCode,
              headers: response.headers,
              body: isJson ? JSON.parse(text) : text,
            });
          } catch (error) {
            reject(error);
          }
        },
      );
      sent.on('error', reject).end(content);
    });
  }

  /** A `call` with a seeded person's session: `const sophie = await signIn('sophie')`, `sophie('GET /routes')`. */
  async function signIn(name: string) {
    const { status, body } = await call('POST /sandbox/sessions', { email: `${name}@velmaro.test` });
    assert.equal(status, 200);
    const session: SessionHeaders = body.headers;
    return Object.assign(
      (target: Target, sent?: Body) => call(target.replace(' ', ' /api/v1') as Target, sent, session),
      { session },
    );
  }

  /** Signs a seeded person in and returns the endpoints of the app's own API client. */
  async function openApp(name: string) {
    const { session } = await signIn(name);
    const baseOptions = { headers: { ...session } };
    return createApiClient({ baseURL: `${sandbox.url}/api/v1`, baseOptions }).endpoints;
  }

  /** A WebSocket to the realtime channel, not subscribed yet. `next()` waits for the next frame and skips pings. */
  function connect(options?: ClientOptions) {
    const socket = new WebSocket(`${sandbox.url.replace('http', 'ws')}/cable`, CABLE_PROTOCOLS, options);
    const frames: Frame[] = [];
    socket.on('message', (data) => {
      const frame: Frame = JSON.parse(String(data));
      if (frame.type !== 'ping') frames.push(frame);
    });
    return {
      socket,
      say: (frame: object) => socket.send(JSON.stringify(frame)),
      async next(): Promise<Frame> {
        while (!frames[0]) await once(socket, 'message');
        return frames.shift() ?? {};
      },
    };
  }

  /** Subscribes to a person's events and returns `heard()`, which gives the events since its last call as "name id". */
  async function follow({ session }: { session: SessionHeaders }) {
    const { say, next } = connect();
    await next();
    say({ command: 'subscribe', identifier: writeIdentifier(session) });
    assert.equal((await next()).type, 'confirm_subscription');
    return async function heard(): Promise<string[]> {
      // Events arrive in order: once this marker is there, all earlier ones are.
      const last = { email: session.uid, event: 'payout-failed', payload: { id: 'last' } };
      await call('POST /sandbox/events', last);
      const events: string[] = [];
      while (events.at(-1) !== 'payout-failed last') {
        const { event, payload } = (await next()).message ?? {};
        events.push(
          [event, payload.id ?? payload.conversation_id ?? payload.offer_proposal?.id].join(' ').trim(),
        );
      }
      return events.slice(0, -1);
    };
  }

  before(async () => {
    sandbox = await startSandbox({ port: 0, quiet: true, ...options });
  });
  beforeEach(async () => {
    await call('POST /sandbox/reset');
  });
  after(() => sandbox.close());

  return { getAddress: () => sandbox.url, call, signIn, openApp, connect, follow };
}

/** The Action Cable identifier of a subscription: the channel's name and the subscriber's session. */
export function writeIdentifier({ uid, client, 'access-token': token }: SessionHeaders): string {
  return JSON.stringify({ channel: 'WebNotificationsChannel', uid, client, 'access-token': token });
}

async function encode(body: Body | undefined): Promise<{ content: string | Buffer; type: string }> {
  if (!(body instanceof FormData)) {
    const content = typeof body === 'object' ? JSON.stringify(body) : (body ?? '');
    return { content, type: 'application/json' };
  }
  const form = new Response(body);
  return {
    content: Buffer.from(await form.arrayBuffer()),
    type: form.headers.get('content-type') ?? '',
  };
}
