import { createAnalyticsService } from './analytics';

const values = new Map<string, unknown>();
const storage = {
  contains: (key: string) => values.has(key),
  getString: (key: string) => values.get(key) as string,
  getNumber: (key: string) => values.get(key) as number,
  getBoolean: (key: string) => values.get(key) as boolean,
  set: (key: string, value: unknown) => void values.set(key, value),
  delete: (key: string) => void values.delete(key),
};

/** Returns the requests of a fixed series of reports; the analytics server answers them with `status`. */
async function report(key: string, status: number, error?: string) {
  const requests: { url: string; events: object[] }[] = [];
  global.fetch = jest.fn(async (url, init) => {
    requests.push({ url: String(url), events: JSON.parse(String(init?.body)).events });
    return { status, text: async () => JSON.stringify({ code: status, error }) } as Response;
  });
  const onFailure = jest.fn();
  const service = createAnalyticsService({ key, storage, onFailure });
  service.setUserId('2');
  service.logEvent('login');
  service.logEvent('screen_view', { currentScreen: 'Ride' });
  service.setUserProperties({ userRole: 'customer', routesCreated: null });
  service.setUserProperties({});
  service.setUserId(undefined);
  service.logEvent('screen_view', { currentScreen: 'SignIn' });
  await jest.advanceTimersByTimeAsync(3000);
  return { requests, onFailure };
}

beforeAll(() => jest.useFakeTimers());

test('reports are sent in order, each with the user who was signed in at that moment', async () => {
  const { requests, onFailure } = await report('key', 200);
  expect(requests).toMatchObject([
    {
      url: expect.stringContaining('api.eu.'),
      events: [
        { user_id: '2', event_type: 'login' },
        { user_id: '2', event_type: 'screen_view', event_properties: { currentScreen: 'Ride' } },
        { user_properties: { $set: { userRole: 'customer' }, $unset: { routesCreated: '-' } } },
        { user_id: '2', user_properties: { $clearAll: '-' } },
        { event_properties: { currentScreen: 'SignIn' } },
      ],
    },
  ]);
  expect(requests[0]!.events.at(-1)).not.toHaveProperty('user_id');
  expect(onFailure).not.toHaveBeenCalled();
});

test("onFailure receives the server's refusal; without a key nothing is sent", async () => {
  expect((await report('wrong', 400, 'Invalid API key: wrong')).onFailure).toHaveBeenCalledWith(
    expect.any(Error),
  );
  expect((await report('', 200)).requests).toEqual([]);
});
