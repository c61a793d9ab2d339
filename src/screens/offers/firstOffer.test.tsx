import { unwrap } from '@/api/unwrap';
import { getTranslate } from '@/i18n/translate';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  take,
  tryPress,
  type,
} from '@/testing/phone';
import { ARMCHAIR, BOOKS, PREPAID_ARMCHAIR } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';
import { getRideUpdate } from '../publishing/edit/getRideUpdate';
import { transformRideToRideStepsValues } from '../publishing/edit/transformRideToRideStepsValues';
import { sendProposal } from './sendProposal';

const phone = preparePhone();
const OFFERS = `/api/v1/rides/${BOOKS.rideId}/offers`;

beforeEach(async () => {
  await phone.signIn('karim');
});

test('an empty price and one below half say why they cannot be sent, until leaving the field raises them', async () => {
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', { ...ARMCHAIR, withPrice: true }));
  await type('Ma proposition', '');
  screen.getByText('Ce champ est requis');
  await type('Ma proposition', '10');
  screen.getByText('Ne peut pas être inférieur à 23 €');
  expect(await tryPress('Valider')).toBe(false);
  await act(async () => screen.getByLabelText('Ma proposition').props.onBlur());
  expect(screen.getByLabelText('Ma proposition')).toHaveDisplayValue('23');
  expect(screen.queryByText(/^Ne peut pas/)).toBeNull();
  await press('Valider');
});

test('a refused first message to a carrier on the way shows the reason of the server', async () => {
  await phone.signIn('sophie');
  openApp();
  const error = 'Ce transporteur ne prend plus de messages.';
  await phone.control('POST', '/answers', { path: '/api/v1/rides/*/offers', status: 422, body: { error } });
  const tab = { initialTab: 'matchingRoutes' } as const;
  await act(async () => navigation.navigate('RideProposalsAndMatchingRoutes', { ...ARMCHAIR, ...tab }));
  await take([/Karim/, ['Votre message', 'Bonjour Karim !'], 'Envoyer']);
  await screen.findByText(error);
});

test('a typed message is still there after going back to the ride', async () => {
  openApp();
  const open = async () => {
    await act(async () => navigation.navigate('RideNewProposal', ARMCHAIR));
    return screen.findByLabelText('Message');
  };
  await open();
  await type('Message', 'Bonjour, je passe mardi.');
  await press('Retour');
  await waitFor(() => expect(screen.queryByLabelText('Message')).toBeNull());
  expect(await open()).toHaveDisplayValue('Bonjour, je passe mardi.');
});

/** Sophie changes the price of her ride on another device, which Karim's app does not hear of. */
async function changePrice(price: number) {
  const { rides } = await phone.signInElsewhere('sophie');
  const ride = unwrap(await rides.getRide(ARMCHAIR));
  const update = getRideUpdate(ride, transformRideToRideStepsValues(ride));
  unwrap(await rides.updateRide({ ...update, price }));
}

const readSentOffers = async (path: string) =>
  (await phone.control('GET', `/requests?path=${path}`)).map(
    ({ body }: { body: { offer: object } }) => body.offer,
  );

test('an untouched price follows the ride while the message is written, and goes out as shown', async () => {
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', { ...ARMCHAIR, withPrice: true }));
  expect(await screen.findByLabelText('Ma proposition')).toHaveDisplayValue('45');
  await type('Message', 'Bonjour, je passe mardi.');
  await changePrice(8000);
  await leaveAppAndReturn();
  await waitFor(() => expect(screen.getByLabelText('Ma proposition')).toHaveDisplayValue('72'));
  await press('Valider');
  await screen.findByText(/^Votre proposition a été envoyée/);
  expect(await readSentOffers(`/api/v1/rides/${ARMCHAIR.rideId}/offers`)).toMatchObject([
    { price: 7200, message: 'Bonjour, je passe mardi.' },
  ]);
});

test('a message without a price is sent after the price of an offer was emptied, and at any price of the ride', async () => {
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', { ...ARMCHAIR, withPrice: true }));
  await type('Ma proposition', '');
  await press('Retour');
  await waitFor(() => expect(screen.queryByLabelText('Ma proposition')).toBeNull());

  await act(async () => navigation.navigate('RideNewProposal', { ...ARMCHAIR, withPrice: false }));
  await screen.findByRole('button', { name: 'Valider' });
  await changePrice(8000);
  await press('Valider');
  await screen.findByText(/^Votre proposition a été envoyée/);
  const { rides } = await phone.signInElsewhere('sophie');
  const { conversations } = unwrap(
    await rides.paginateRideConversations({ ...ARMCHAIR, page: 1, perPage: 9 }),
  );
  expect(conversations).toMatchObject([{ offer_state: 'without_price', offer_price: 8000 }]);
});

test.each([
  ['at once', () => undefined],
  ['although the answer to the offer was lost', ({ path }) => path.endsWith('/offers') && 'answer'],
  ['although its answer was lost', ({ path }) => path.endsWith('/offer_proposals') && 'answer'],
  ['although its request was lost', ({ path }) => path.endsWith('/offer_proposals') && 'request'],
  ['at the next press, after a refusal', ({ path }) => path.endsWith('/offer_proposals') && 'refused'],
] satisfies [string, (request: { path: string }) => 'answer' | 'request' | 'refused' | false | undefined][])(
  'an offer at the price of the ride reaches the owner with this price, once: %s',
  async (_, getFault) => {
    const failures: unknown[] = [];
    phone.network.carry = async (send, request) => {
      const fault = request.method === 'POST' && getFault(request);
      // After a refusal, the app looks for the offer and sends the request again at once: refuse it twice.
      if (!fault || failures.length >= (fault === 'refused' ? 2 : 1)) return send();
      failures.push(fault);
      if (fault === 'refused') return new Response('{}', { status: 429 });
      if (fault === 'answer') await send();
      throw new TypeError('Network request failed');
    };
    openApp();
    await act(async () => navigation.navigate('RideNewProposal', { ...ARMCHAIR, withPrice: true }));
    await press('Valider');
    if (failures.includes('refused')) {
      await screen.findByText('Veuillez réessayer dans quelques secondes.');
      await press('Valider');
    }
    await screen.findByText(/^Votre proposition a été envoyée/);

    const { rides } = await phone.signInElsewhere('sophie');
    const page = unwrap(await rides.paginateRideConversations({ ...ARMCHAIR, page: 1, perPage: 9 }));
    expect(page.conversations).toMatchObject([{ offer_state: 'created', offer_price: 5000 }]);
    const offerId = page.conversations[0]!.offer_id!;
    expect(unwrap(await rides.getRideOfferProposals({ ...ARMCHAIR, offerId }))).toMatchObject([
      { state: 'created', rider_price: 4500 },
    ]);
  },
);

test('after an offer, the page of the ride does not ask for another one while it is refetched', async () => {
  openApp();
  await act(async () => navigation.navigate('Ride', ARMCHAIR));
  await press('Me proposer');
  phone.network.carry = (send, { method }) =>
    method === 'GET' && screen.queryByText(/^Votre proposition a été envoyée/)
      ? new Promise(() => {})
      : send();
  await press('Valider');
  await screen.findByText(/^Votre proposition a été envoyée/);
  await act(async () => navigation.navigate('Ride', ARMCHAIR));
  await screen.findByText('Fauteuil en cuir');
  expect(screen.queryByText('Me proposer')).toBeNull();
});

test('a chosen slot that is withdrawn is asked for again instead of being booked', async () => {
  let isWithdrawn = false;
  phone.network.carry = async (send, { method, path }) => {
    const response = await send();
    if (!isWithdrawn || method !== 'GET' || path !== `/api/v1/rides/${PREPAID_ARMCHAIR.rideId}`)
      return response;
    const ride = await response.json();
    return new Response(JSON.stringify({ ...ride, seller_availabilities: [ride.seller_availabilities[1]] }));
  };
  const choose = async (field: RegExp, slot: RegExp) => {
    await press(field);
    await press(slot, 'radio');
  };
  openApp();
  await act(async () => navigation.navigate('RideNewProposal', PREPAID_ARMCHAIR));
  await choose(/^Créneau d'enlèvement/, /matin/);
  await choose(/^Créneau de livraison/, /soirée/);
  await screen.findByText(/matin/);

  isWithdrawn = true;
  await leaveAppAndReturn();
  await waitFor(() => expect(screen.queryByText(/matin/)).toBeNull());
  await press('Je livre');
  expect(await screen.findAllByText('Ce champ est requis')).toHaveLength(1);
  await choose(/^Créneau d'enlèvement/, /après-midi/);
  await press('Je livre');
  await screen.findByText(/^La réservation a été effectuée/);
  expect(await readSentOffers(`/api/v1/rides/${PREPAID_ARMCHAIR.rideId}/offers`)).toMatchObject([
    { pickup_slot: { slot: 'afternoon' }, deposit_slot: { slot: 'evening' } },
  ]);
});

test.each([
  ['refused', false],
  ['lost', true],
])('an offer that is %s does not count as sent when the owner has written first', async (_, isLost) => {
  const owner = await phone.signInElsewhere('sophie');
  const writeFirst = () =>
    owner.rides.createRideOffer({ ...BOOKS, userId: 2, price: 5000, message: 'Bonjour Karim' });
  const proposal = { price: 4000, message: 'Bonjour Sophie', pickupSlot: undefined, depositSlot: undefined };
  const send = () => sendProposal({ ...BOOKS, proposal, t: getTranslate('commons') });

  if (isLost) {
    phone.network.carry = () => Promise.reject(new TypeError('Network request failed'));
    await expect(send()).rejects.toThrow('Network request failed');
    phone.network.carry = (request) => request();
  }
  await writeFirst();
  await expect(send()).rejects.toThrow('Vous avez déjà fait une proposition sur cette annonce.');
  expect(await phone.control('GET', `/requests?path=${OFFERS}`)).toHaveLength(2);
});
