import { queryClient } from '@/queries/queryClient';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  pressBackButton,
  waitASecond,
} from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';
import { setTimeout as wait } from 'node:timers/promises';

const { network, blockEvents, control, signIn, waitForEvents } = preparePhone();

/** Testing Library treats the open sheet as hidden. */
const options = { includeHiddenElements: true };

async function payOut({ hasEvents = true } = {}) {
  await signIn('paul');
  openApp();
  // The outcome of the pay-out comes as an event.
  if (hasEvents) await waitForEvents();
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

test('a wallet emptied by a booking during a failing pay-out does not count as success', async () => {
  await control('PATCH', '/settings', { payouts: 'fail' });
  await payOut();
  await control('PATCH', '/users/paul@velmaro.test', { balance: 0 });
  await act(() => queryClient.invalidateQueries());
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  await screen.findByText('Echec du transfert', options);
});

test.each([
  ['an error of the server', () => Response.json({}, { status: 500 })],
  ['the refusal of a second one', (send: () => Promise<Response>) => send().then(send)],
])('a pay-out answered by %s is under way until its event', async (_, answer) => {
  network.carry = async (send, { path }) => {
    if (!path.endsWith('/payout')) return send();
    await send();
    return answer(send);
  };
  await payOut();
  await screen.findByText('Transfert terminé', options);
});

test('a refused pay-out has failed', async () => {
  await control('POST', '/answers', { path: '/api/v1/transactions/payout', status: 403, body: {} });
  await payOut();
  await screen.findByText('Echec du transfert', options);
});

test.each([
  ['', 0],
  [', also if the list of transactions loads slowly', 3000],
])('a pay-out without its event has succeeded once its transaction is there%s', async (_, delay) => {
  blockEvents();
  network.carry = async (send, { path }) => {
    if (path === '/api/v1/transactions') await wait(delay);
    return send();
  };
  await payOut({ hasEvents: false });
  await screen.findByText('Transfert en cours', options);
  await waitFor(async () => {
    await waitASecond();
    await leaveAppAndReturn();
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.getByText('Transfert terminé', options)).toBeTruthy();
  });
});
