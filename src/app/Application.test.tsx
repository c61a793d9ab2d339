import { queryClient } from '@/queries/queryClient';
import { render, screen } from '@testing-library/react-native';
import { Application } from './Application';
// Compiled before the test's clock runs: it is most of the app.
import './laterParts';
import { start } from './start';

afterAll(() => queryClient.clear());

test("the root mounts with the phones' files and shows the way in", async () => {
  const answer = { ok: true, status: 200, url: '', headers: new Headers(), json: async () => ({}) };
  global.fetch = jest.fn(async () => answer as unknown as Response);

  start();
  render(<Application />);

  await screen.findByTestId('sign-in-screen', {}, { timeout: 25_000 });
  expect(screen.getByRole('button', { name: 'Connexion' })).toBeDisabled();
});
