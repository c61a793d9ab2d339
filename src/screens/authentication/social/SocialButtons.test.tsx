import { applicationStore } from '@/core/applicationStore';
import { answerWith, WithCache } from '@/testing/answers';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { SocialButtons } from './SocialButtons';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

/** Each test has a link of its own, because each link signs in once. */
let link = '';
let count = 0;
const getToken = () => applicationStore.getState().secrets?.accessToken;

beforeEach(() => {
  count += 1;
  link = `velmaro://?auth_token=token&client_id=${count}&uid=u&expiry=9`;
  applicationStore.setState(applicationStore.getInitialState());
  jest.mocked(Linking.getInitialURL).mockResolvedValue(null);
  answerWith(() => ({ data: { id: 1 } }));
});

async function open() {
  render(<SocialButtons />, { wrapper: WithCache });
  await act(async () => {});
}
const emit = (url: string) => jest.mocked(Linking.addEventListener).mock.lastCall![1]({ url });
const receive = (url: string) => act(async () => emit(url));

/** Opens Google's page. Android reports "dismiss" when the user comes back by the app's icon. */
async function visitGoogle(type: 'dismiss' | 'cancel') {
  jest.mocked(openAuthSessionAsync).mockResolvedValue({ type } as never);
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: /Google/ })));
}

test('a session that nobody has asked for is not accepted', async () => {
  await open();
  await receive(link);
  await visitGoogle('cancel');
  await receive(link);
  expect(getToken()).toBeUndefined();
});

test.each([
  [14, 'token'],
  [16, undefined],
])('%d minutes after the user came back by the icon, the page signs in as %p', async (minutes, token) => {
  await open();
  await visitGoogle('dismiss');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await receive(link);
  clock.mockRestore();
  expect(getToken()).toBe(token);
});

test('the page signs in after Android has ended the app', async () => {
  await open();
  await visitGoogle('dismiss');
  screen.unmount();
  jest.mocked(Linking.getInitialURL).mockResolvedValue(link);
  await open();
  expect(getToken()).toBe('token');
});

test('a link that also reaches the open session sets the tokens once', async () => {
  await open();
  const setSecrets = jest.spyOn(applicationStore.getState(), 'setSecrets');
  jest.mocked(openAuthSessionAsync).mockImplementation(async () => {
    emit(link);
    return { type: 'success', url: link };
  });
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: /Google/ })));
  expect(setSecrets).toHaveBeenCalledTimes(1);
  setSecrets.mockRestore();
});
