import { apiClient } from '@/api/apiClient';
import type { Ride } from '@/api/records/ride';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryClient } from '@/queries/queryClient';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  setClock,
  take,
  type,
  waitASecond,
} from '@/testing/phone';
import { ARMCHAIR, BICYCLE, BOOKCASE, GUITAR, VIOLIN } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';
import { addDays, format } from 'date-fns';

const phone = preparePhone();
const { rides, checkout } = apiClient.endpoints;

let reads: string[] = [];
beforeEach(() => {
  phone.network.carry = (send, { method, path }) => {
    if (method === 'GET') reads.push(path);
    return send();
  };
});
const waitForAnswers = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

async function openAs(person: string) {
  await phone.signIn(person);
  openApp();
  await phone.waitForEvents();
}

test("a change made on another device shows on the ride's page, with one refetch of each query", async () => {
  await phone.control('PATCH', '/users/manon@velmaro.test', { balance: 100_000 });
  await openAs('manon');
  await act(async () => navigation.navigate('Ride', { rideId: BOOKCASE.rideId }));
  expect(await screen.findByText('Fatou D.')).toBeVisible();

  await rides.updateRideDeliveryInfos({
    rideId: BOOKCASE.rideId,
    deliveryInfos: { to_address: '7 Rue des Lilas' },
  });
  await checkout.chargeWallet(BOOKCASE);
  expect(await screen.findByText('Fatou Diallo')).toBeVisible();
  expect(await screen.findByText('7 Rue des Lilas')).toBeVisible();
  expect(screen.getByText('Manon Lefèvre (vous)')).toBeVisible();

  await waitASecond();
  await waitForAnswers();
  reads = [];
  await phone.control('PATCH', `/rides/${BOOKCASE.rideId}`, { delivery_state: 'picked_up' });
  expect(await screen.findByText('Enlevé')).toBeVisible();
  await waitASecond();
  expect(reads).toEqual([...new Set(reads)]);
});

const leaveReview = async () => {
  await press('Laisser un avis');
  await press('4 / 5', 'radio');
  await take([['Commentaire', 'Parfait'], "Envoyer l'avis"]);
};

test.each<[string, person: string, rideId: number, act: () => Promise<void>, news: RegExp]>([
  [
    'a first offer',
    'karim',
    ARMCHAIR.rideId,
    () => take(['Me proposer', 'Valider']),
    /^Votre proposition a été envoyée/,
  ],
  [
    'a withdrawal',
    'karim',
    BICYCLE.rideId,
    () => take(['Annuler ma proposition', 'Annuler ma proposition']),
    /^Votre proposition a été annulée/,
  ],
  [
    'a deletion',
    'sophie',
    ARMCHAIR.rideId,
    () => take(["Supprimer l'annonce", "Supprimer l'annonce"]),
    /^Votre annonce a été supprimée/,
  ],
  [
    'a pick-up',
    'karim',
    GUITAR.rideId,
    () => take(['Confirmer la collecte', 'Confirmer la prise en charge']),
    /^La collecte du colis/,
  ],
  ['a review', 'emma', VIOLIN.rideId, leaveReview, /^Votre avis a été publié/],
])('%s is reported at once, although the reads after it hang', async (_, person, rideId, play, news) => {
  await phone.signIn(person);
  let isDone = false;
  phone.network.carry = async (send, { method }) => {
    if (isDone && method === 'GET') return new Promise(() => {});
    const response = await send();
    isDone ||= method !== 'GET';
    return response;
  };
  openApp();
  await act(async () => navigation.navigate('Ride', { rideId }));
  await play();
  expect(await screen.findByText(news)).toBeVisible();
});

test.each<[string, () => Promise<unknown>]>([
  [
    'a carrier',
    async () => {
      const { rides: ridesOfLea } = await phone.signInElsewhere('lea');
      await ridesOfLea.createRideOffer({ ...ARMCHAIR, price: 4000, message: 'Bonjour' });
    },
  ],
  [
    'the owner',
    async () => {
      const params = { ...ARMCHAIR, initialTab: 'matchingRoutes' } as const;
      await act(async () => navigation.navigate('RideProposalsAndMatchingRoutes', params));
      await press(/^Karim/);
      await type('Votre message', 'Bonjour');
      await press('Envoyer');
    },
  ],
])("after the first message from %s, the ride's card counts the new conversation", async (_, write) => {
  await openAs('sophie');
  // Include hidden elements, because another screen may cover the list.
  const countTalks = () =>
    screen.queryAllByText('Voir la discussion (1)', { includeHiddenElements: true }).length;
  await waitFor(() => expect(countTalks()).toBe(3));
  await write();
  await waitFor(() => expect(countTalks()).toBe(4));
});

test('when the owner deletes a ride, it disappears from the search of a carrier who made an offer', async () => {
  await openAs('karim');
  // Include hidden elements, because the list is below the visible part of the screen.
  const options = { includeHiddenElements: true };
  expect(await screen.findByText('Vélo de ville', options)).toBeTruthy();
  const owner = await phone.signInElsewhere('sophie');
  await owner.rides.deleteRide(BICYCLE);
  await waitFor(() => expect(screen.queryByText('Vélo de ville', options)).toBeNull());
});

test("after a return to the app on a later day, cards and the ride's page show the time that is left", async () => {
  const hidden = { includeHiddenElements: true };
  await openAs('karim');
  await screen.findAllByText(/^À livrer entre/, hidden);
  await act(async () => navigation.navigate('Ride', ARMCHAIR));
  await screen.findByText('Réf. 1001');
  const { data } = await rides.getRide(ARMCHAIR);
  const lastHour = Date.parse((data as Ride).to_pickup_date) - 3_600_000;

  await leaveAppAndReturn(() => setClock(lastHour - 86_400_000));
  expect(screen.queryAllByText("À livrer d'ici demain", hidden)).not.toEqual([]);
  expect(screen.getByText('Urgent')).toBeVisible();
  await leaveAppAndReturn(() => setClock(lastHour));
  expect(screen.queryAllByText("À livrer aujourd'hui", hidden)).not.toEqual([]);
});

test("a card shows the carrier's phone number and the day of the pick-up once the offer has loaded", async () => {
  const { carry } = phone.network;
  let answerOffers = () => {};
  const offersAreThere = new Promise<void>((resolve) => (answerOffers = resolve));
  phone.network.carry = async (send, request) => {
    if (request.path.includes('/offers/')) await offersAreThere;
    return carry(send, request);
  };
  await openAs('manon');
  expect(await screen.findByText('Mehdi Saïdi')).toBeVisible();
  expect(screen.queryByText(/^\+33/)).toBeNull();
  expect(screen.queryByText(/Matin/)).toBeNull();

  answerOffers();
  expect(await screen.findByText('+33 6 00 00 00 32')).toBeVisible();
  expect(screen.getAllByText(`${format(addDays(new Date(), 1), 'dd/MM')} Matin`)).not.toEqual([]);
});

test('a new ride is not added to the list of finished rides; lists and counts are refetched', async () => {
  await openAs('manon');
  expect(await screen.findByText('Table de ferme')).toBeVisible();
  await press(/Termin/, 'radio');
  await waitFor(() => expect(screen.queryByText('Table de ferme')).toBeNull());
  await waitForAnswers();

  reads = [];
  const { data } = await rides.getRide({ rideId: BOOKCASE.rideId });
  const ride = { ...(data as Ride), id: 9999, title: 'Vélo' };
  await act(() => QUERIES_MANIPULATORS.rides.handleRideChange({ rideId: ride.id, ride, kind: 'add' }));
  await waitFor(() =>
    expect(reads.sort().slice(-2)).toEqual(['/api/v1/rides/mine', '/api/v1/rides/summary']),
  );
  await waitForAnswers();
  expect(screen.queryByText('Vélo')).toBeNull();
});
