import { NoAnswerError } from '@/platform/endInTime';
import { addMonitor, addRequestTransform } from './fetchHooks';
import { createHeaderStore } from './headers';
import { request } from './request';
import type { RequestConfig } from './types';

const platformFetch = globalThis.fetch;
const answer = { status: 200, body: '{"id":1}' };
const fetchStub = jest.fn<Promise<Response>, Parameters<typeof fetch>>(
  async () => ({ ok: true, status: answer.status, json: async () => JSON.parse(answer.body) }) as Response,
);

beforeEach(() => {
  Object.assign(answer, { status: 200, body: '{"id":1}' });
  fetchStub.mockClear();
  globalThis.fetch = fetchStub;
});
afterAll(() => {
  globalThis.fetch = platformFetch;
});

async function send(config: Partial<RequestConfig>) {
  const { getHeaders } = createHeaderStore();
  await request({ baseURL: 'https://server', url: '/path', method: 'GET', getHeaders, ...config });
  const [address, options] = fetchStub.mock.lastCall!;
  return { address, ...options };
}

test.each<[string | object | undefined, string]>([
  [undefined, ''],
  [{ page: 2, per_page: 20, search: undefined, state: null }, '?page=2&per_page=20'],
  [{ pay_in_ids: [5, 7], empty: [] }, '?pay_in_ids%5B%5D=5&pay_in_ids%5B%5D=7'],
  [{ search: "été & l'eau", flag: false, zero: 0 }, '?search=%C3%A9t%C3%A9+%26+l%27eau&flag=false&zero=0'],
  [{ search: undefined }, '?'],
  ['a b', '?a b'],
])('a GET with %j ends in %j and has no body', async (payload, query) => {
  const sent = await send({ payload });
  expect(sent.address).toBe(`https://server/path${query}`);
  expect(sent).not.toHaveProperty('body');
});

test.each<[Partial<RequestConfig>, string | undefined, object]>([
  [{ method: 'POST' }, undefined, { Accept: 'application/json' }],
  [{ method: 'POST', payload: {} }, '{}', { Accept: 'application/json', 'Content-Type': 'application/json' }],
  [
    { method: 'DELETE', payload: { id: null } },
    '{"id":null}',
    { Accept: 'application/json', 'Content-Type': 'application/json' },
  ],
])('%j sends the body %j', async (config, body, headers) => {
  const sent = await send(config);
  expect(sent).toMatchObject({ method: config.method, headers });
  expect(sent.body).toBe(body);
  expect(sent.address).toBe('https://server/path');
});

test('a form is sent as it is, without a content type, which the platform adds', async () => {
  const form = new FormData();
  const sent = await send({ method: 'PATCH', type: 'form-data', payload: form });
  expect(sent.body).toBe(form);
  expect(sent.headers).toEqual({ Accept: 'multipart/form-data' });
});

test('headers of the call replace stored headers, which replace computed ones', async () => {
  const store = createHeaderStore({ Accept: 'stored', device: 'mobile', uid: 'stored' });
  const config = { getHeaders: store.getHeaders, options: { headers: { uid: 'call' } } };
  expect((await send(config)).headers).toEqual({ Accept: 'stored', device: 'mobile', uid: 'call' });

  store.setHeaders({ client: 'new' });
  expect((await send({ getHeaders: store.getHeaders })).headers).toEqual({
    Accept: 'application/json',
    client: 'new',
  });

  store.removeHeaders();
  expect((await send({ getHeaders: store.getHeaders })).headers).toEqual({ Accept: 'application/json' });
});

test('a response without content has empty data, and one that is not JSON rejects', async () => {
  const config: RequestConfig = { baseURL: '', url: '/', method: 'GET', getHeaders: () => ({}) };
  expect((await request(config)).data).toEqual({ id: 1 });

  Object.assign(answer, { status: 204, body: '' });
  expect((await request(config)).data).toEqual({});

  Object.assign(answer, { status: 200, body: '<html>' });
  await expect(request(config)).rejects.toThrow(NoAnswerError);
});

test.each<[string, Partial<RequestConfig>, number]>([
  ['no answer', {}, 30_000],
  ['half an answer', {}, 30_000],
  ['no answer to its files', { method: 'POST', type: 'form-data', payload: new FormData() }, 180_000],
])('a request with %s fails after a time-out', async (wait, config, longestWait) => {
  jest.useFakeTimers();
  const never = new Promise<never>(() => {});
  const halfAnswer = { ok: true, status: 200, json: () => never as Promise<unknown> } as Response;
  fetchStub.mockReturnValueOnce(wait === 'half an answer' ? Promise.resolve(halfAnswer) : never);
  const onEnd = jest.fn();
  const sent = send(config).catch(onEnd);

  await jest.advanceTimersByTimeAsync(longestWait - 1);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await sent;
  expect(onEnd).toHaveBeenCalledWith(expect.any(NoAnswerError));
  expect(fetchStub.mock.lastCall![1]!.signal!.aborted).toBe(true);
  jest.useRealTimers();
});

test('all monitors and transforms apply, also to clients created before them', async () => {
  const seen: string[] = [];
  const monitor = (response: Response) => seen.push(`monitor ${response.status}`);
  addMonitor(monitor);
  addMonitor(monitor);
  addRequestTransform((resource, options) => ({
    newResource: `${String(resource)}/changed`,
    newConfig: { ...options, method: 'PUT' },
  }));

  expect(await send({})).toMatchObject({ address: 'https://server/path/changed', method: 'PUT' });
  expect(seen).toEqual(['monitor 200', 'monitor 200']);
});
