import assert from 'node:assert/strict';
import { type IncomingHttpHeaders, request } from 'node:http';
import { after, before, beforeEach } from 'node:test';
import type { SessionHeaders } from './access/sessions';
import { type Sandbox, startSandbox } from './main';

interface Reply {
  status: number | undefined;
  headers: IncomingHttpHeaders;
  /** The JSON body, or the text of anything else. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- tests read the members that they assert on
  body: any;
}

type Target = `${string} /${string}`;
type Body = object | string | FormData;

/** A sandbox for the tests of one file, as at the start before each of them. */
export function useSandbox(options: Parameters<typeof startSandbox>[0] = {}) {
  let sandbox: Sandbox;

  // fetch would choose some of the headers itself that these tests are about.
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

  /** Calls in the name of a seeded person: `const sophie = await signIn('sophie')`, `sophie('GET /routes')`. */
  async function signIn(name: string) {
    const { status, body } = await call('POST /sandbox/sessions', { email: `${name}@velmaro.test` });
    assert.equal(status, 200);
    const session: SessionHeaders = body.headers;
    return Object.assign(
      (target: Target, sent?: Body) => call(target.replace(' ', ' /api/v1') as Target, sent, session),
      { session },
    );
  }

  before(async () => {
    sandbox = await startSandbox({ port: 0, quiet: true, ...options });
  });
  beforeEach(async () => {
    await call('POST /sandbox/reset');
  });
  after(() => sandbox.close());

  return { call, signIn };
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
