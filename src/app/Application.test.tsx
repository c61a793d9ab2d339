import { queryClient } from '@/queries/queryClient';
import { act, render, screen } from '@testing-library/react-native';
import { Application } from './Application';
// Import most of the app here: compiling it during the test would exceed the time-out.
import './laterParts';
import { start } from './start';

const answer = { ok: true, status: 200, url: '', headers: new Headers(), json: async () => ({}) };

afterEach(() => queryClient.clear());

test("the app renders the sign-in screen with the phones' files", async () => {
  global.fetch = jest.fn(async () => answer as unknown as Response);

  start();
  render(<Application />);

  await screen.findByTestId('sign-in-screen');
  expect(screen.getByRole('button', { name: 'Connexion' })).toBeDisabled();
});

test('the app counts as offline only if the server cannot be reached either', async () => {
  global.fetch = jest.fn(async () => answer as unknown as Response);
  const device = { netInfo: { isConnected: false, type: 'none' } };
  jest
    .spyOn(jest.requireMock('@react-native-community/netinfo'), 'useNetInfoInstance')
    .mockReturnValue(device);
  render(<Application />);
  await screen.findByTestId('sign-in-screen');
  // The app counts as offline after 3 seconds, and then looks for the server every 2 seconds.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5500)));
  expect(screen.queryByText(/nécessite un accès/)).toBeNull();
  global.fetch = jest.fn(() => Promise.reject(new TypeError('Network request failed')));
  await screen.findByText(/nécessite un accès/);
});
