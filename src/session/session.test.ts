import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import type { AuthSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import { getTranslate } from '@/i18n/translate';
import { invalidateCurrentUser, USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { queryClient } from '@/queries/queryClient';
import { answerWith, renderRead } from '@/testing/answers';
import { act, waitFor } from '@testing-library/react-native';
import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';
import { handleSecretsSet } from './sessionHeaders';
import { signOut } from './signOut';
import { queryCurrentUser, setCurrentUserLocally } from './useCurrentUser';
import { useNotificationBadge } from './useNotificationBadge';

const secretsOf = (accessToken: string): AuthSecrets => ({ accessToken, client: 'c', expiry: '9', uid: 'u' });
const SOPHIE = { id: 1, firstname: 'Sophie' } as User;
const state = applicationStore.getState;

/** Holds back the server's next answer. Returns a function that sends it. */
function holdAnswer(status: number, body: object) {
  let answer = () => {};
  global.fetch = jest.fn(
    () =>
      new Promise((resolve) => {
        answer = () =>
          resolve({
            ok: status < 300,
            status,
            url: '',
            headers: new Headers(),
            json: async () => body,
          } as Response);
      }),
  );
  return () => answer();
}

const query = (showToast = jest.fn()) => queryCurrentUser({ showToast, t: getTranslate('authentication') });

beforeEach(() => {
  handleSecretsSet(secretsOf('first'));
  jest.mocked(setBadgeCountAsync).mockClear();
});

test("signing out removes the session's headers, profile and cache, and keeps the device's headers", async () => {
  queryClient.setQueryData([USE_CURRENT_USER_QUERY_KEY], SOPHIE);
  state().setProfile(SOPHIE);

  await signOut();

  expect(apiClient.instance.getHeaders()).not.toHaveProperty('access-token');
  expect(apiClient.instance.getHeaders()).toMatchObject({ device: 'mobile' });
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(state()).toMatchObject({ profile: null, secrets: null });
});

test.each([
  ['a late profile', 200, { data: SOPHIE }],
  ['a late refusal', 401, {}],
])('%s of the previous session does not change the next one', async (_, status, body) => {
  const answer = holdAnswer(status, body);
  const showToast = jest.fn();
  const late = query(showToast);
  await signOut();
  handleSecretsSet(secretsOf('second'));

  answer();

  await expect(late).rejects.toThrow();
  expect(showToast).not.toHaveBeenCalled();
  expect(state()).toMatchObject({ profile: null, secrets: { accessToken: 'second' } });
});

test('a profile requested before a change does not undo the change', async () => {
  const sender = { ...SOPHIE, customer_role: 'sender' } as User;
  state().setProfile(SOPHIE);
  const answerLate = holdAnswer(200, { data: SOPHIE });
  const reading = query();
  await setCurrentUserLocally(sender);

  const answer = holdAnswer(200, { data: sender });
  answerLate();
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  answer();

  expect(await reading).toEqual(sender);
  expect(state().profile).toEqual(sender);
});

test.each<[answer: string, body: object]>([
  ['without a user', {}],
  ['with an empty user', { data: {} }],
  ['without the state of the registration', { data: { id: 1 } }],
  ['that undoes the registration', { data: { id: 1, sign_up_finished: false } }],
])('a registered user stays so after an answer %s', async (_, body) => {
  const registered = { id: 1, sign_up_finished: true, phone_verified: true };
  state().setProfile(registered as User);
  answerWith(() => body);
  await query().catch(() => {});
  expect(state().profile).toEqual(registered);
});

test('a phone number that was changed on another device has to be verified', async () => {
  const user = { id: 1, sign_up_finished: true, phone: '+33 6 12 34 56 78', phone_verified: true };
  state().setProfile(user as User);
  const changed = { ...user, phone: '+33 6 87 65 43 21', phone_verified: false };
  answerWith(() => ({ data: changed }));
  await query();
  expect(state().profile).toEqual(changed);
});

test('the badge is corrected after a notification has changed it, and left alone while it is right', async () => {
  const user = { ...SOPHIE, unread_or_action_needed_conversation_count: 0 };
  state().setProfile(user);
  answerWith(() => ({ data: user }));
  renderRead(() => useNotificationBadge());
  await invalidateCurrentUser();
  expect(setBadgeCountAsync).not.toHaveBeenCalled();

  // A notification has set the badge to 1, but its message was read before the app counted.
  jest.mocked(getBadgeCountAsync).mockResolvedValue(1);
  await invalidateCurrentUser();
  expect(setBadgeCountAsync).toHaveBeenCalledWith(0);
});

test('notifications disappear with the last unread message, also where icons have no numbers', async () => {
  jest.mocked(getBadgeCountAsync).mockResolvedValue(0);
  const user = { ...SOPHIE, unread_or_action_needed_conversation_count: 1 };
  state().setProfile(user);
  answerWith(() => ({ data: user }));
  renderRead(() => useNotificationBadge());
  await act(() => invalidateCurrentUser());
  answerWith(() => ({ data: { ...user, unread_or_action_needed_conversation_count: 0 } }));
  await act(() => invalidateCurrentUser());
  await waitFor(() => expect(setBadgeCountAsync).toHaveBeenLastCalledWith(0));
});
