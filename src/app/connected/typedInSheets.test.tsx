import { unwrap } from '@/api/unwrap';
import { getTranslate } from '@/i18n/translate';
import { queryClient } from '@/queries/queryClient';
import { queryRideOfferProposals } from '@/queries/useRideOfferProposals';
import { getRideUpdate } from '@/screens/publishing/edit/getRideUpdate';
import { transformRideToRideStepsValues } from '@/screens/publishing/edit/transformRideToRideStepsValues';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  pressBackButton,
  type Step,
  take,
  tryPress,
  type,
  waitASecond,
} from '@/testing/phone';
import { ARMCHAIR, BICYCLE, COMMODE_AND_KARIM, VIOLIN } from '@/testing/seed';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const phone = preparePhone();

test('a new price from the owner keeps the one being typed, and cannot be accepted before it was visible', async () => {
  const owner = await phone.signInElsewhere('sophie');
  await phone.signIn('karim');
  openApp();
  await act(async () => navigation.navigate('Conversation', BICYCLE));
  await press('Faire une offre');
  await type('Prix', '43');

  const propose = async (amount: number) => {
    await act(async () => {
      await owner.rides.createRideOfferProposal({ ...BICYCLE, amount });
      await queryClient.invalidateQueries();
    });
    return screen.findByText('Accepter', { includeHiddenElements: true });
  };
  const getAnswers = async () => {
    const proposals = await act(() => queryRideOfferProposals({ ...BICYCLE, t: getTranslate('commons') }));
    return proposals.map(({ rider_price, state }) => `${rider_price} ${state}`);
  };
  fireEvent.press(await propose(4900));
  expect(screen.getByLabelText('Prix')).toHaveDisplayValue('43');
  await press('Envoyer ma proposition');
  await screen.findByLabelText('Écrire un message');
  expect(await getAnswers()).toEqual(['4500 cancelled', '4410 cancelled', '4300 created']);

  fireEvent.press(await propose(2000));
  await screen.findByText(/^Un autre prix a été proposé/);
  expect(await getAnswers()).toContain('1800 created');
  await waitFor(async () => {
    await tryPress('Accepter');
    expect(await getAnswers()).toContain('1800 accepted');
  });
});

test("the price field of an open sheet follows the ride's price until the user types", async () => {
  const owner = await phone.signInElsewhere('sophie');
  const changePrice = async (price: number) => {
    const ride = unwrap(await owner.rides.getRide(BICYCLE));
    const update = getRideUpdate(ride, transformRideToRideStepsValues(ride));
    unwrap(await owner.rides.updateRide({ ...update, price }));
    await leaveAppAndReturn();
  };
  await phone.signIn('karim');
  openApp();
  await act(async () => navigation.navigate('Conversation', BICYCLE));
  await press('Faire une offre');
  const field = await screen.findByLabelText('Prix');
  await changePrice(8000);
  await waitFor(() => expect(field).toHaveDisplayValue('72'));
  await type('Prix', '70');
  await changePrice(9000);
  await screen.findByText('81 €', { includeHiddenElements: true });
  expect(field).toHaveDisplayValue('70');
});

test('a review keeps its text while the profile that failed to load is refetched', async () => {
  await phone.signIn('emma');
  let readProfile = async () => new Response('{}', { status: 403 });
  phone.network.carry = (send, { path }) => (path.endsWith('/public_profile') ? readProfile() : send());
  openApp();
  await act(async () => navigation.navigate('Ride', VIOLIN));
  await press('Laisser un avis');
  await type('Commentaire', 'Tom');
  readProfile = jest.fn(() => new Promise<Response>(() => {}));
  await leaveAppAndReturn();
  await waitFor(() => expect(readProfile).toHaveBeenCalled());
  expect(screen.getByLabelText('Commentaire')).toHaveDisplayValue('Tom');
});

test('an unsent review is still there when its sheet is closed and opened again', async () => {
  await phone.signIn('emma');
  openApp();
  await act(async () => navigation.navigate('Ride', VIOLIN));
  const openSheet = async () => {
    await press('Laisser un avis');
    return screen.findByLabelText('Commentaire');
  };
  await openSheet();
  await type('Commentaire', 'Tom a été parfait');
  await press('4 / 5', 'radio');
  await pressBackButton();
  await waitFor(() => expect(screen.queryByLabelText('Commentaire')).toBeNull());
  expect(await openSheet()).toHaveDisplayValue('Tom a été parfait');
  expect(screen.getByRole('radio', { name: '4 / 5' })).toBeChecked();
});

test.each<[what: string, open: () => void, steps: Step[], place: string]>([
  [
    'a price',
    () => navigation.navigate('Conversation', COMMODE_AND_KARIM),
    ['Réserver', 'Oui, je réserve', 'Annuler'],
    'Conversation',
  ],
  [
    'a first message',
    () =>
      navigation.navigate('RideProposalsAndMatchingRoutes', { ...ARMCHAIR, initialTab: 'matchingRoutes' }),
    [/Karim/, ['Votre message', 'Bonjour'], 'Envoyer', 'Annuler', 'Retour'],
    'ConnectedBottomTab',
  ],
])(
  'when the user leaves %s that is still being sent, its success opens no other screen',
  async (_, open, steps, place) => {
    await phone.signIn('sophie');
    openApp();
    let arrive = () => {};
    const journey = new Promise<void>((resolve) => (arrive = resolve));
    phone.network.carry = async (send, { method }) => {
      if (method === 'POST') await journey;
      return send();
    };
    await act(async () => open());
    await take(steps);
    await act(async () => arrive());
    await waitASecond();
    expect(navigation.getRootState()?.routes.at(-1)?.name).toBe(place);
  },
);
