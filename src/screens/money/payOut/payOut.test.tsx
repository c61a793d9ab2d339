import { queryClient } from '@/queries/queryClient';
import { navigation, openApp, preparePhone, press, pressBackButton, waitASecond } from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';

const { network, control, signIn, waitForEvents } = preparePhone();

/** Testing Library treats the open sheet as hidden. */
const options = { includeHiddenElements: true };

async function payOut() {
  await signIn('paul');
  openApp();
  // The outcome of the pay-out comes as an event.
  await waitForEvents();
  const params = { screen: 'Transactions', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'CurrentUserProfileStack', params }),
  );
  await press('Déclencher un virement');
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
  await waitASecond();
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  network.carry = (send) => send();
  await screen.findByText('Transfert terminé', options);
});

test('without a network, the sheet of a pay-out can be closed at once', async () => {
  network.carry = (send, { path }) =>
    path.endsWith('/payout') ? Promise.reject(new TypeError('Network request failed')) : send();
  await payOut();
  await screen.findByText('Transfert en cours', options);
  await waitASecond();
  await pressBackButton();
  await waitFor(() => expect(screen.queryByText('Transfert en cours', options)).toBeNull());
  expect(screen.getByRole('button', { name: 'Déclencher un virement' })).toBeVisible();
});

test('a balance lowered by a booking during a failing pay-out does not count as success', async () => {
  await control('PATCH', '/settings', { payouts: 'fail' });
  await payOut();
  await control('PATCH', '/users/paul@velmaro.test', { balance: 2500 });
  await act(() => queryClient.invalidateQueries());
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  await screen.findByText('Echec du transfert', options);
});
