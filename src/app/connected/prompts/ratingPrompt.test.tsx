import { invalidate } from '@/queries/invalidate';
import { leaveAppAndReturn, openApp, preparePhone, type } from '@/testing/phone';
import { GUITAR, SHELF } from '@/testing/seed';
import { act, screen } from '@testing-library/react-native';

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

test('a failed read of the latest delivery is not repeated at each return to the app', async () => {
  await phone.control('POST', '/answers', { path: LATEST_ORDER, status: 500, body: {} });
  await phone.signIn('emma');
  openApp();
  await act(() => invalidate());
  await leaveAppAndReturn();
  await act(() => invalidate());
  expect(await countReads()).toBe(1);
  expect(screen.queryByText(/^Évaluez/)).toBeNull();
});
