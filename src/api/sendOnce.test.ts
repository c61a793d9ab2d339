import { RefusedRequestError } from './getErrorFromResponse';

const mockRecords = new Map<string, string>();
jest.mock('@/core/storage', () => ({
  storage: {
    getString: (key: string) => mockRecords.get(key),
    set: (key: string, value: string) => mockRecords.set(key, value),
  },
}));

const lost = new TypeError('Failed to fetch');
const broken = new RefusedRequestError('502', 502);
const throttled = new RefusedRequestError('Veuillez réessayer dans quelques secondes.', 429);
const refused = new RefusedRequestError('Le code de confirmation est incorrect.', 422);

let count = 0;

/** For each request, `takes` is what the server saves and `error` how the request fails. */
function createServer(...answers: { takes?: string; error?: Error }[]) {
  const calls: string[] = [];
  const things = ['Canapé'];
  count += 1;
  const name = `thing ${count}`;
  const read = async () => {
    if (server.isOffline) throw lost;
    return things.length;
  };
  const server = {
    calls,
    isOffline: false,
    things,
    send: async (content = 'Canapé') => {
      // `jest.resetModules()` stands for a restart of the app, after which this module must be loaded again.
      const { sendOnce } = require('./sendOnce') as typeof import('./sendOnce');
      return sendOnce({
        name,
        noteBefore: read,
        send: async () => {
          calls.push('send');
          const { takes, error } = answers.shift()!;
          if (takes) things.push(takes);
          if (error) throw error;
          return things.length;
        },
        findResult: async (before) => {
          calls.push('ask');
          await read();
          const index = things.indexOf(content, before);
          return index === -1 ? undefined : index + 1;
        },
      });
    },
  };
  return server;
}

test.each([
  ['an answer that was lost', lost],
  ['a server that broke after it', broken],
])('%s is no failure if the server has carried out the request', async (_name, error) => {
  const server = createServer({ takes: 'Canapé', error });
  expect(await server.send()).toBe(2);
  expect(server.calls).toEqual(['send', 'ask']);
});

test.each([
  ['a refusal is thrown, and the next try is sent without looking for a result', refused, 'send send'],
  [
    'a lost request is sent again, and an equal thing that existed before is not its result',
    lost,
    'send ask ask send',
  ],
])('%s', async (_name, error, calls) => {
  const server = createServer({ error }, { takes: 'Canapé' });
  await expect(server.send()).rejects.toBe(error);
  expect(await server.send()).toBe(2);
  expect(server.calls.join(' ')).toBe(calls);
});

test('while the server cannot be asked for the result, nothing is sent again, not even after a restart', async () => {
  const server = createServer({ takes: 'Canapé', error: lost }, { takes: 'Table' });
  const sending = server.send();
  await Promise.resolve();
  server.isOffline = true;
  await expect(sending).rejects.toBe(lost);
  await expect(server.send()).rejects.toBe(lost);

  jest.resetModules();
  await expect(server.send()).rejects.toBe(lost);
  server.isOffline = false;
  expect(await server.send()).toBe(2);
  expect(await server.send('Table')).toBe(3);
  expect(server.calls.join(' ')).toBe('send ask ask ask ask send');
});

test('if the first request arrives late and the next try is refused for it, the result is found', async () => {
  const server = createServer({ error: lost }, { takes: 'Canapé', error: refused });
  await expect(server.send()).rejects.toBe(lost);
  expect(await server.send()).toBe(2);
});

test('a lost request that arrives after the next try was asked to wait is not sent again', async () => {
  const server = createServer({ error: lost }, { error: throttled });
  await expect(server.send()).rejects.toBe(lost);
  await expect(server.send()).rejects.toBe(throttled);
  server.things.push('Canapé');
  expect(await server.send()).toBe(2);
});

test('two identical requests at the same time are sent once, a different one is sent too', async () => {
  const server = createServer({ takes: 'Canapé' }, { takes: 'Table' }, { takes: 'Canapé' });
  expect(await Promise.all([server.send(), server.send(), server.send('Table')])).toEqual([2, 2, 3]);
  expect(await server.send()).toBe(4);
});
