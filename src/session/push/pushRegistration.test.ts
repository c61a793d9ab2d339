import type { User } from '@/api/records/user';
import { applicationStore } from '@/core/applicationStore';
import { storage } from '@/core/storage';
import { pushService } from '@/platform/push';
import { handleSecretsSet } from '../sessionHeaders';
import { onSignedOut, signOut } from '../signOut';
import { registerPushToken, removePushToken } from './pushRegistration';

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

let answers: number[] = [];
let requests: string[] = [];

function signIn(id: number) {
  handleSecretsSet({ accessToken: `session-${id}`, client: 'c', expiry: 'e', uid: 'u' });
  applicationStore.getState().setProfile({ id } as User);
}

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
  onSignedOut(removePushToken);
});
afterEach(signOut);

test('nobody is registered who refuses, or who has signed out by the time they allow it', async () => {
  signIn(1);
  jest.mocked(pushService.requestPermission).mockResolvedValueOnce(false);
  await registerPushToken(1);

  let allow: (isAllowed: boolean) => void = () => {};
  jest
    .mocked(pushService.requestPermission)
    .mockReturnValueOnce(new Promise<boolean>((resolve) => (allow = resolve)));
  const registration = registerPushToken(1);
  await signOut();
  signIn(2);
  allow(true);
  await registration;
  expect(requests).toEqual([]);
});

test('the server is asked until it has accepted this phone, then not again', async () => {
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
  signIn(1);
  await registerPushToken(1);
  await signOut();
  signIn(2);
  await registerPushToken(2);
  expect(requests).toEqual(['POST session-1', 'DELETE session-1', 'POST session-2']);
  expect(pushService.getToken).toHaveBeenCalledTimes(1);
});
