import { queryClient } from '@/queries/queryClient';
import { render, screen } from '@testing-library/react-native';
import { Application } from './Application';
// Import most of the app here: compiling it during the test would exceed the time-out.
import './laterParts';
import { start } from './start';

afterAll(() => queryClient.clear());

test("the app renders the sign-in screen with the phones' files", async () => {
  const answer = { ok: true, status: 200, url: '', headers: new Headers(), json: async () => ({}) };
  global.fetch = jest.fn(async () => answer as unknown as Response);

  start();
  render(<Application />);

  await screen.findByTestId('sign-in-screen');
  expect(screen.getByRole('button', { name: 'Connexion' })).toBeDisabled();
});
