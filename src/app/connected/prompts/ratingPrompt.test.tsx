import { invalidate } from '@/queries/invalidate';
import { queryClient } from '@/queries/queryClient';
import { leaveAppAndReturn, openApp, preparePhone, type } from '@/testing/phone';
import { GUITAR, SHELF } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';

jest.mock('../../transitionEnd', () => ({ useHasTransitionEnded: () => true }));

const phone = preparePhone();

const LATEST_ORDER = '/api/v1/users/last_completed_order_with_no_rating';
const countReads = async () => (await phone.control('GET', `/requests?path=${LATEST_ORDER}`)).length;
const [INES, KARIM] = [/^Évaluez votre dernière livraison avec Inès/, /^Évaluez .* avec Karim/];

test('an open review keeps its person while another delivery is completed and the user leaves the app', async () => {
  const { rides } = await phone.signInElsewhere('sophie');
  await rides.completeRide(SHELF);
  await phone.signIn('sophie');
  openApp();
  await screen.findByText(INES);
  await type('Commentaire', 'Parfait');

  await rides.confirmPickUp(GUITAR);
  await rides.completeRide(GUITAR);
  await leaveAppAndReturn();
  await act(() => invalidate());
  expect(screen.getByText(INES)).toBeOnTheScreen();
  expect(screen.queryByText(KARIM)).toBeNull();
  expect(screen.getByLabelText('Commentaire')).toHaveDisplayValue('Parfait');
  expect(await countReads()).toBe(1);
});

test('the latest delivery is not read again at a return to the app, neither during the first read nor after its failure', async () => {
  await phone.control('POST', '/answers', { path: LATEST_ORDER, status: 500, delay_ms: 500 });
  await phone.signIn('emma');
  openApp();
  await act(() => invalidate());
  await leaveAppAndReturn();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => invalidate());
  expect(await countReads()).toBe(1);
  expect(screen.queryByText(/^Évaluez/)).toBeNull();
});
