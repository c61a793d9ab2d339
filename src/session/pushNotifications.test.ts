import type { User } from '@/api/records/user';

jest.mock('@/core/settings', () => {
  const settings = jest.requireActual('@/core/settings');
  return {
    ...settings,
    ENVIRONMENT_VARIABLES: { ...settings.ENVIRONMENT_VARIABLES, hasAndroidGoogleServicesFile: true },
  };
});
jest.mock('@/platform/idle', () => ({ whenIdle: (work: () => void) => work() }));
jest.mock('@/platform/push', () => ({
  pushService: {
    isPhysicalDevice: () => true,
    getSystemName: () => 'Android',
    getDeviceName: () => 'Pixel',
    createChannel: async () => {},
    requestPermission: jest.fn(async () => true),
    getToken: jest.fn(),
  },
}));

/** What the device keeps from one run of the app to the next. */
const mockRecords = new Map<string, string>();
jest.mock('@/core/storage', () => ({
  storage: {
    contains: (key: string) => mockRecords.has(key),
    getString: (key: string) => mockRecords.get(key),
    set: (key: string, value: string) => mockRecords.set(key, value),
    delete: (key: string) => mockRecords.delete(key),
  },
}));

let answers: number[] = [];
let requests: string[] = [];

/** A new run of the app, with the network as it is then. */
function startApp({ hasNetwork = true } = {}) {
  jest.resetModules();
  const { act, renderHook } =
    require('@testing-library/react-native/pure') as typeof import('@testing-library/react-native');
  const { applicationStore } = require('@/core/applicationStore') as typeof import('@/core/applicationStore');
  const { pushService } = require('@/platform/push') as typeof import('@/platform/push');
  const { handleSecretsSet } = require('./sessionHeaders') as typeof import('./sessionHeaders');
  const { signOut } = require('./signOut') as typeof import('./signOut');
  const registration = require('./pushNotifications') as typeof import('./pushNotifications');

  const getToken = jest.mocked(pushService.getToken);
  getToken.mockImplementation(async () => {
    if (!hasNetwork) throw new TypeError('Network request failed');
    return 'token';
  });
  global.fetch = jest.fn(async (_, { method, headers }: RequestInit = {}) => {
    if (!hasNetwork) throw new TypeError('Network request failed');
    requests.push(`${method} ${(headers as Record<string, string>)['access-token']}`);
    const status = answers.shift() ?? 200;
    return {
      ok: status === 200,
      status,
      url: '',
      headers: new Headers(),
      json: async () => ({}),
    } as Response;
  });
  const { rerender } = renderHook(registration.usePushNotificationsRemoval, { initialProps: hasNetwork });

  return {
    pushService: jest.mocked(pushService),
    registerPushToken: registration.registerPushToken,
    signIn: (id: number) => {
      handleSecretsSet({ accessToken: `session-${id}`, client: 'c', expiry: 'e', uid: `user-${id % 10}` });
      applicationStore.getState().setProfile({ id } as User);
    },
    signOut: () => act(signOut),
    findNetwork: async () => {
      hasNetwork = true;
      await act(async () => rerender(true));
    },
  };
}

beforeEach(() => {
  mockRecords.clear();
  answers = [];
  requests = [];
});

test('nobody is registered who refuses, or who has signed out by the time they allow it', async () => {
  const { pushService, registerPushToken, signIn, signOut } = startApp();
  signIn(1);
  pushService.requestPermission.mockResolvedValueOnce(false);
  await registerPushToken(1);

  let allow: (isAllowed: boolean) => void = () => {};
  pushService.requestPermission.mockReturnValueOnce(new Promise<boolean>((resolve) => (allow = resolve)));
  const registration = registerPushToken(1);
  await signOut();
  signIn(2);
  allow(true);
  await registration;
  expect(requests).toEqual([]);
});

test('the server is asked until it has accepted this phone, then not again', async () => {
  const { registerPushToken, signIn } = startApp();
  signIn(1);
  // Restored from a backup of another phone.
  mockRecords.set('push-notifications-registration', '1:17');
  answers = [500];
  await registerPushToken(1);
  await registerPushToken(1);
  await registerPushToken(1);
  expect(requests).toEqual(['POST session-1', 'POST session-1']);
});

test('the device leaves under the name of the session that ends, then joins the next user', async () => {
  const { pushService, registerPushToken, signIn, signOut } = startApp();
  signIn(1);
  await registerPushToken(1);
  await signOut();
  signIn(2);
  await registerPushToken(2);
  expect(requests).toEqual(['POST session-1', 'DELETE session-1', 'POST session-2']);
  expect(pushService.getToken).toHaveBeenCalledTimes(1);
});

describe('who signs out without a network gets no notifications here', () => {
  /** Registered in an earlier run; this one has no network, and so no token. */
  async function signOutOffline() {
    const earlier = startApp();
    earlier.signIn(1);
    await earlier.registerPushToken(1);
    const app = startApp({ hasNetwork: false });
    app.signIn(1);
    await app.registerPushToken(1).catch(() => {});
    await app.signOut();
    expect(requests).toEqual(['POST session-1']);
    return app;
  }

  test('once it is back', async () => {
    const { findNetwork } = await signOutOffline();
    await findNetwork();
    await findNetwork();
    expect(requests).toEqual(['POST session-1', 'DELETE session-1']);
  });

  test('from the next start on, and once the server works', async () => {
    await signOutOffline();
    answers = [429, 503];
    for (let start = 0; start < 4; start += 1) {
      startApp();
      await new Promise(setImmediate);
    }
    expect(requests).toEqual(['POST session-1', ...Array(3).fill('DELETE session-1')]);
  });

  test('unless they are back', async () => {
    const { signIn, registerPushToken, findNetwork } = await signOutOffline();
    signIn(11);
    await registerPushToken(11).catch(() => {});
    await findNetwork();
    await registerPushToken(11);
    expect(requests).toEqual(['POST session-1', 'POST session-11']);
  });
});
