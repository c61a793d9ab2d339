import { navigation, openApp, preparePhone, press } from '@/testing/phone';
import { queryClient } from '@/queries/queryClient';
import { act, configure, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
// React warns of state updates outside `act`: answers of the marketplace arrive at any time.
jest.spyOn(console, 'error').mockImplementation(() => {});

const { network, control, signIn } = preparePhone();

/** Testing Library treats the open sheet as hidden. */
const options = { includeHiddenElements: true };

beforeEach(() => control('POST', '/reset'));

async function payOut() {
  await signIn('paul');
  openApp();
  const params = { screen: 'Transactions', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'CurrentUserProfileStack', params }),
  );
  await waitFor(async () => expect(await press('Déclencher un virement')).toBe(true));
}

test('a pay-out whose answer is lost with the network is not reported as failed', async () => {
  let isOffline = false;
  network.carry = async (send, { path }) => {
    const answer = isOffline ? undefined : await send();
    isOffline ||= path === '/api/v1/transactions/payout';
    if (!answer || isOffline) throw new TypeError('Network request failed');
    return answer;
  };
  await payOut();
  await waitFor(() => expect(isOffline).toBe(true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  network.carry = (send) => send();
  await screen.findByText('Transfert terminé', options);
});

test('a balance lowered by a booking during a failing pay-out does not count as success', async () => {
  await control('PATCH', '/settings', { payouts: 'fail' });
  await payOut();
  await control('PATCH', '/users/paul@velmaro.test', { balance: 2500 });
  await act(() => queryClient.invalidateQueries());
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  await screen.findByText('Echec du transfert', options);
});
