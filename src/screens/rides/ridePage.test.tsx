import { unwrap } from '@/api/unwrap';
import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { getListedRide } from '@/queries/getListedRide';
import { invalidate } from '@/queries/invalidate';
import { queryClient } from '@/queries/queryClient';
import { leaveAppAndReturn, navigation, openApp, preparePhone } from '@/testing/phone';
import { ARMCHAIR, COUCH, GUITAR, PREPAID_TRUNK, WASHING_MACHINE } from '@/testing/seed';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { RideProposalItem } from './proposals/RideProposalItem';

const { network, control, signIn, signInElsewhere } = preparePhone();

test.each([
  ['sophie', 'karim', 'Karim Benali'],
  ['karim', 'sophie', 'Sophie Martin'],
])(
  "on the ride's page, %s sees a dot for the message of %s, which stays unread",
  async (reader, writer, name) => {
    const { rides: other } = await signInElsewhere(writer);
    await other.sendMessage({ ...GUITAR, message: 'Vous êtes là ?' });
    await signIn(reader);
    let arrive = () => {};
    const journey = new Promise<void>((resolve) => (arrive = resolve));
    network.carry = async (send, { path }) => {
      if (path === '/api/v1/conversations') await journey;
      return send();
    };
    openApp();
    await act(async () => navigation.navigate('Ride', { rideId: GUITAR.rideId }));

    const button = await screen.findByRole('button', { name: 'Voir la discussion' });
    expect(screen.getAllByText(name)).not.toHaveLength(0);
    arrive();
    await waitFor(() => expect(within(button).UNSAFE_queryAllByType(NotificationBubble)).toHaveLength(1));

    const { messages } = unwrap(await other.getRideConversation(GUITAR));
    expect(messages?.at(-1)?.receipts).toContainEqual(expect.objectContaining({ is_read: false }));
  },
);

test("the dot of an unread message shows on the ride's page, however many others have written since", async () => {
  const { rides: sophie } = await signInElsewhere('sophie');
  await sophie.sendMessage({ ...GUITAR, message: 'Vous êtes là ?' });
  const { rides: gaston } = await signInElsewhere('gaston');
  const { rides: karim } = await signInElsewhere('karim');
  const { rides } = unwrap(await gaston.paginateCurrentUserRides({ page: 1, perPage: 20 }));
  for (const { id: rideId, rider_price: price } of rides) {
    const offer = unwrap(await karim.createRideOffer({ rideId, price, message: 'Bonjour !' }));
    await gaston.sendMessage({ rideId, conversationId: offer.conversation_id, message: 'Bonjour Karim !' });
  }

  await signIn('karim');
  openApp();
  await act(async () => navigation.navigate('Ride', { rideId: GUITAR.rideId }));
  const button = await screen.findByRole('button', { name: 'Voir la discussion' });
  await waitFor(() => expect(within(button).UNSAFE_queryAllByType(NotificationBubble)).toHaveLength(1));
});

test("the owner of a partner's ride finds the carrier's name and number", async () => {
  network.carry = async (send) => {
    const response = await send();
    const partner = '"api_application":{"id":1,"name":"Meubles en ligne"}';
    return new Response((await response.text()).replaceAll('"api_application":null', partner), response);
  };
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Ride', { rideId: GUITAR.rideId }));
  await screen.findByText('Karim Benali');
  expect(screen.getByText(/^Téléphone : \+33/)).toBeOnTheScreen();
});

test('the share icon appears together with the menu, which would move it', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const holdOffer = jest.fn(() => answered);
  network.carry = async (send, { path }) => {
    if (path.endsWith(`/offers/${GUITAR.offerId}`)) await holdOffer();
    return send();
  };
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Ride', { rideId: GUITAR.rideId }));
  await waitFor(() => expect(holdOffer).toHaveBeenCalled());
  expect(screen.queryByRole('button', { name: 'Partager' })).toBeNull();
  await act(async () => answer());
  await screen.findByRole('button', { name: 'Partager' });
  expect(screen.getByRole('button', { name: 'Actions de l’annonce' })).toBeOnTheScreen();
});

test("the list of proposals starts with those of the ride's page, whatever order the server sends", async () => {
  network.carry = async (send, { path }) => {
    const response = await send();
    if (!path.endsWith(`/rides/${COUCH.rideId}/conversations`)) return response;
    const page = await response.json();
    return new Response(JSON.stringify({ ...page, conversations: page.conversations.toReversed() }));
  };
  await signIn('nadia');
  openApp();
  const readIds = () =>
    screen.UNSAFE_getAllByType(RideProposalItem).map(({ props }) => props.conversation.id);

  await act(async () => navigation.navigate('Ride', COUCH));
  const seeAll = await screen.findByText('Voir toutes les discussions');
  const newest = readIds();
  expect(newest).toHaveLength(3);
  await act(async () => fireEvent.press(seeAll));
  await waitFor(() => expect(readIds().slice(3, 6)).toEqual(newest));

  // A link to the other tab of the open screen selects this tab.
  const link = { ...COUCH, initialTab: 'matchingRoutes' } as const;
  await act(async () => navigation.navigate('RideProposalsAndMatchingRoutes', link));
  expect(screen.getByRole('radio', { name: /^Transporteurs/ })).toBeChecked();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});

const GONE = "Cette annonce n'est plus disponible.";

test.each<[string, () => Promise<unknown>, isShown: boolean]>([
  ['expired', () => control('PATCH', `/rides/${ARMCHAIR.rideId}`, { state: 'expired' }), true],
  ['refused', () => control('PATCH', `/rides/${ARMCHAIR.rideId}`, { state: 'moderated' }), false],
])('a carrier who opens a link to a ride that is %s reads that it is gone', async (_, change, isShown) => {
  await change();
  await signIn('karim');
  openApp();
  await act(async () => navigation.navigate('Ride', ARMCHAIR));
  expect(await screen.findByText(GONE)).toBeVisible();
  expect(screen.queryAllByText('Informations de livraison')).toHaveLength(isShown ? 1 : 0);
  expect(screen.queryByText('Me proposer')).toBeNull();
  expect(screen.queryByText('Réessayer')).toBeNull();
});

test.each([
  [400, 'Me proposer'],
  [404, GONE],
])('a ride from a list stays on screen when its own read fails with %i, with "%s"', async (status, text) => {
  await signIn('karim');
  network.carry = async (send, { path }) =>
    path === `/api/v1/rides/${ARMCHAIR.rideId}` ? new Response('{}', { status }) : send();
  openApp();
  await waitFor(() => expect(getListedRide(ARMCHAIR.rideId)).toBeDefined());
  await act(async () => navigation.navigate('Ride', ARMCHAIR));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByText('Informations de livraison')).toBeVisible();
});

test.each([
  ['sophie', 'conversations'],
  ['karim', 'offer_proposals'],
])("the ride's page of %s does not wait for the %s, which it does not show", async (person, name) => {
  network.carry = (send, { path }) => (path.endsWith(name) ? new Promise(() => {}) : send());
  await signIn(person);
  openApp();
  await act(async () => navigation.navigate('Ride', { rideId: GUITAR.rideId }));
  expect(await screen.findByText('Informations de livraison')).toBeVisible();
});

test('a twelfth floor is shown as "7ème étage et +"', async () => {
  await signIn('juliette');
  openApp();
  await act(async () => navigation.navigate('Ride', WASHING_MACHINE));
  expect(await screen.findAllByText('7ème étage et +')).toHaveLength(2);
});

test('the history of a prepaid parcel stays when its refetch fails', async () => {
  await signIn('claire');
  openApp();
  await act(async () => navigation.navigate('Ride', PREPAID_TRUNK));
  await screen.findByText('Collecte effectuée');
  const refuse = jest.fn(async () => new Response('{}', { status: 403 }));
  network.carry = (send, { path }) => (path.includes('/seller_tracking/') ? refuse() : send());
  await leaveAppAndReturn();
  await act(() => invalidate());
  expect(refuse).toHaveBeenCalled();
  expect(screen.getByText('Collecte effectuée')).toBeVisible();
});
