import { queryClient } from '@/queries/queryClient';
import { navigation, openApp, preparePhone } from '@/testing/phone';
import { ARMCHAIR, GUITAR } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';

const { network, waitForEvents, control, signIn } = preparePhone();

function replaceInAnswers(text: string, other: string) {
  network.carry = async (send) => {
    const response = await send();
    return new Response((await response.text()).replaceAll(text, other), response);
  };
}

const openRide = () => navigation.navigate('Ride', GUITAR);
const openEdit = () => navigation.navigate('EditRideStack', ARMCHAIR);
const openTab = (tab: 'RoutesStack' | 'CurrentUserProfileStack') => () =>
  navigation.navigate('ConnectedBottomTab', { screen: tab });

test.each([
  ['role', '"customer"', 'sophie', () => {}, 'Factures'],
  ['role of customers', '"rider"', 'karim', openTab('CurrentUserProfileStack'), 'Passer en mode expéditeur'],
  ['kind of ride', '"objects"', 'sophie', openEdit, "Une erreur s'est produite 😕"],
  ['state of an alert', '"active"', 'karim', openTab('RoutesStack'), 'Mes trajets'],
  ['weight', '"less_than_5_kg"', 'karim', openRide, 'Guitare'],
  ['size', '"l"', 'karim', openRide, 'Guitare'],
  ['part of the day', '"morning"', 'karim', openRide, 'Guitare'],
])('an unknown %s from a newer server is not shown', async (_, word, person, open, text) => {
  await signIn(person);
  replaceInAnswers(word, '"unheard_of"');
  openApp();
  await act(async () => open());
  await screen.findAllByText(text);
  expect(screen.queryByText(/unheard_of/)).toBeNull();
});

test('a ride without a title does not break the search', async () => {
  await signIn('karim');
  replaceInAnswers('"title":"Vélo de ville"', '"title":null');
  openApp();
  // Include hidden elements, because the list is below the map.
  await screen.findByText('Commode ancienne', { includeHiddenElements: true });
});

test('an event with an incomplete message refetches the conversation', async () => {
  await signIn('karim');
  let reads = 0;
  network.carry = (send, { path }) => {
    reads += Number(path.endsWith('/conversations/5008'));
    return send();
  };
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByText('Bien reçu. Vous êtes là le matin ?');
  const payload = { conversation_id: 5008, message: { id: 1, message: 'Bonjour' } };
  const event = { email: 'karim@velmaro.test', event: 'new-message', payload };
  await waitForEvents();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const readsBefore = reads;
  await act(() => control('POST', '/events', event));
  await waitFor(() => expect(reads).toBeGreaterThan(readsBefore));
  expect(screen.getByText('Bien reçu. Vous êtes là le matin ?')).toBeOnTheScreen();
});
