import { navigation, openApp, preparePhone, press, type } from '../../../sandbox/phone';
import { unwrap } from '@/api/unwrap';
import { getTranslate } from '@/i18n/translate';
import { act, configure, screen, waitFor } from '@testing-library/react-native';
import { getRideUpdate } from '../publishing/edit/getRideUpdate';
import { transformRideToRideStepsValues } from '../publishing/edit/transformRideToRideStepsValues';
import { sendProposal } from './sendProposal';

configure({ asyncUtilTimeout: 20_000 });
jest.spyOn(console, 'error').mockImplementation(() => {});

const phone = preparePhone();
const OFFERS = '/api/v1/rides/1005/offers';

beforeEach(async () => {
  await phone.control('POST', '/reset');
  await phone.signIn('karim');
});

test('an empty price and one below half say why they cannot be sent, until leaving the field raises them', async () => {
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', { rideId: 1001, withPrice: true }));
  await waitFor(async () => expect(await type('Ma proposition', '')).toBe(true));
  screen.getByText('Ce champ est requis');
  await type('Ma proposition', '10');
  screen.getByText('Ne peut pas être inférieur à 23 €');
  expect(await press('Valider')).toBe(false);
  await act(async () => screen.getByLabelText('Ma proposition').props.onBlur());
  expect(screen.getByLabelText('Ma proposition')).toHaveDisplayValue('23');
  expect(screen.queryByText(/^Ne peut pas/)).toBeNull();
  expect(await press('Valider')).toBe(true);
});

test('a message waits while its carrier looks at the ride once more', async () => {
  openApp();
  const open = async () => {
    await act(async () => navigation.navigate('RideNewProposal', { rideId: 1001 }));
    return screen.findByLabelText('Message');
  };
  await open();
  await type('Message', 'Bonjour, je passe mardi.');
  await press('Retour');
  await waitFor(() => expect(screen.queryByLabelText('Message')).toBeNull());
  expect(await open()).toHaveDisplayValue('Bonjour, je passe mardi.');
});

test('whoever only writes makes no offer, although the ride has another price by now', async () => {
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', { rideId: 1001 }));
  await screen.findByRole('button', { name: 'Valider' });
  const { rides } = await phone.signInElsewhere('sophie');
  const ride = unwrap(await rides.getRide({ rideId: 1001 }));
  const update = getRideUpdate(ride, transformRideToRideStepsValues(ride));
  unwrap(await rides.updateRide({ ...update, price: 8000 }));
  await press('Valider');
  await screen.findByText(/^Votre proposition a été envoyée/);
  const { conversations } = unwrap(
    await rides.paginateRideConversations({ rideId: 1001, page: 1, perPage: 9 }),
  );
  expect(conversations).toMatchObject([{ offer_state: 'without_price', offer_price: 8000 }]);
});

test.each([
  ['refused', false],
  ['lost, with the network', true],
])('an offer that is %s while the owner writes first is not taken for sent', async (_, isLost) => {
  const owner = await phone.signInElsewhere('sophie');
  const writeFirst = () =>
    owner.rides.createRideOffer({ rideId: 1005, userId: 2, price: 5000, message: 'Bonjour Karim' });
  const proposal = { price: 4000, message: 'Bonjour Sophie', pickupSlot: undefined, depositSlot: undefined };
  const send = () => sendProposal({ rideId: 1005, proposal, t: getTranslate('commons') });

  if (isLost) {
    phone.network.carry = () => Promise.reject(new TypeError('Network request failed'));
    await expect(send()).rejects.toThrow('Network request failed');
    phone.network.carry = (request) => request();
  }
  await writeFirst();
  await expect(send()).rejects.toThrow('Vous avez déjà fait une proposition sur cette annonce.');
  expect(await phone.control('GET', `/requests?path=${OFFERS}`)).toHaveLength(2);
});
