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

/** The device's storage, which survives a restart of the app. */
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

/** Starts the app, with or without a network. */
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

test('a user who refuses notifications, or signs out before allowing them, is not registered', async () => {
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

test('registering is repeated until the server accepts it, and not after that', async () => {
  const { registerPushToken, signIn } = startApp();
  signIn(1);
  // A registration of another phone, restored from a backup.
  mockRecords.set('push-notifications-registration', '1:17');
  answers = [500];
  await registerPushToken(1);
  await registerPushToken(1);
  await registerPushToken(1);
  expect(requests).toEqual(['POST session-1', 'POST session-1']);
});

test('the device is unregistered with the secrets of the ended session, then registered for the next user', async () => {
  const { pushService, registerPushToken, signIn, signOut } = startApp();
  signIn(1);
  await registerPushToken(1);
  await signOut();
  signIn(2);
  await registerPushToken(2);
  expect(requests).toEqual(['POST session-1', 'DELETE session-1', 'POST session-2']);
  expect(pushService.getToken).toHaveBeenCalledTimes(1);
});

describe('after signing out without a network', () => {
  /** Registers the device, then restarts the app without a network, and so without a token, and signs out. */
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

  test('the device is unregistered when the network is back', async () => {
    const { findNetwork } = await signOutOffline();
    await findNetwork();
    await findNetwork();
    expect(requests).toEqual(['POST session-1', 'DELETE session-1']);
  });

  test('unregistering is repeated at each start until the server accepts it', async () => {
    await signOutOffline();
    answers = [429, 503];
    for (let start = 0; start < 4; start += 1) {
      startApp();
      await new Promise(setImmediate);
    }
    expect(requests).toEqual(['POST session-1', ...Array(3).fill('DELETE session-1')]);
  });

  test('the device stays registered if the same user signs in again', async () => {
    const { signIn, registerPushToken, findNetwork } = await signOutOffline();
    signIn(11);
    await registerPushToken(11).catch(() => {});
    await findNetwork();
    await registerPushToken(11);
    expect(requests).toEqual(['POST session-1', 'POST session-11']);
  });
});
