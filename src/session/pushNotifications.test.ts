import type { User } from '@/api/records/user';

jest.mock('@/core/settings', () => {
  const settings = jest.requireActual('@/core/settings');
  return {
    ...settings,
    ENVIRONMENT_VARIABLES: { ...settings.ENVIRONMENT_VARIABLES, hasAndroidGoogleServicesFile: true },
  };
});
jest.mock('@/platform/push', () => ({
  pushService: {
    isPhysicalDevice: () => true,
    getSystemName: () => 'Android',
    getDeviceName: () => 'Pixel',
    createChannel: async () => {},
    requestPermission: jest.fn(async () => true),
    getToken: jest.fn(async () => 'token'),
  },
}));

/** The modules as a new process has them: the push token is obtained once in its life. */
function startApp() {
  jest.resetModules();
  const { applicationStore } = require('@/core/applicationStore') as typeof import('@/core/applicationStore');
  const { storage } = require('@/core/storage') as typeof import('@/core/storage');
  const { pushService } = require('@/platform/push') as typeof import('@/platform/push');
  const { handleSecretsSet } = require('./sessionHeaders') as typeof import('./sessionHeaders');
  const { onSignedOut, signOut } = require('./signOut') as typeof import('./signOut');
  const registration = require('./pushNotifications') as typeof import('./pushNotifications');
  onSignedOut(registration.removePushToken);

  const signIn = (id: number) => {
    handleSecretsSet({ accessToken: `session-${id}`, client: 'c', expiry: 'e', uid: 'u' });
    applicationStore.getState().setProfile({ id } as User);
  };
  return { storage, pushService: jest.mocked(pushService), signIn, signOut, ...registration };
}

let app: ReturnType<typeof startApp>;
let answers: number[] = [];
let requests: string[] = [];

beforeEach(() => {
  answers = [];
  requests = [];
  global.fetch = jest.fn(async (_, { method, headers }: RequestInit = {}) => {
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
  app = startApp();
});
afterEach(() => app.signOut());

test('nobody is registered who refuses, or who has signed out by the time they allow it', async () => {
  const { pushService, registerPushToken, signIn, signOut } = app;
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
  const { registerPushToken, signIn, storage } = app;
  signIn(1);
  // Restored from a backup of another phone.
  storage.set('push-notifications-registration', '1:17');
  answers = [500];
  await registerPushToken(1);
  await registerPushToken(1);
  await registerPushToken(1);
  expect(requests).toEqual(['POST session-1', 'POST session-1']);
});

test('the device leaves under the name of the session that ends, then joins the next user', async () => {
  const { pushService, registerPushToken, signIn, signOut } = app;
  signIn(1);
  await registerPushToken(1);
  await signOut();
  signIn(2);
  await registerPushToken(2);
  expect(requests).toEqual(['POST session-1', 'DELETE session-1', 'POST session-2']);
  expect(pushService.getToken).toHaveBeenCalledTimes(1);
});
