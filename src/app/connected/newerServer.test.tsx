import { navigation, openApp, preparePhone } from '@/testing/phone';
import { applicationStore } from '@/core/applicationStore';
import { act, configure, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
// Answers arrive while the test does something else, of which React complains.
jest.spyOn(console, 'error').mockImplementation(() => {});

const { network, control, signIn } = preparePhone();

function replaceInAnswers(text: string, other: string) {
  network.carry = async (send) => {
    const response = await send();
    return new Response((await response.text()).replaceAll(text, other), response);
  };
}

const openRide = () => navigation.navigate('Ride', { rideId: 1010 });
const openEdit = () => navigation.navigate('EditRideStack', { rideId: 1001 });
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
])('a %s that only a newer app knows is passed over', async (_, word, person, open, text) => {
  // The phone knows nobody yet.
  applicationStore.setState({ profile: null });
  await signIn(person);
  replaceInAnswers(word, '"unheard_of"');
  openApp();
  await act(async () => open());
  await screen.findAllByText(text);
  expect(screen.queryByText(/unheard_of/)).toBeNull();
});

test('a ride without a title keeps its place in the search', async () => {
  applicationStore.setState({ profile: null });
  await signIn('karim');
  replaceInAnswers('"title":"Vélo de ville"', '"title":null');
  openApp();
  // The list lies below the map.
  await screen.findByText('Commode ancienne', { includeHiddenElements: true });
});

test('a message that comes in parts is read with its conversation', async () => {
  await signIn('karim');
  let reads = 0;
  network.carry = (send, { path }) => {
    reads += Number(path.endsWith('/conversations/5008'));
    return send();
  };
  openApp();
  await act(async () => navigation.navigate('Conversation', { rideId: 1010, conversationId: 5008 }));
  await screen.findByText('Bien reçu. Vous êtes là le matin ?');
  const payload = { conversation_id: 5008, message: { id: 1, message: 'Bonjour' } };
  const event = { email: 'karim@velmaro.test', event: 'new-message', payload };
  const readsBefore = reads;
  // Nobody hears it before the phone is connected.
  await waitFor(async () => {
    await act(() => control('POST', '/events', event));
    expect(reads).toBeGreaterThan(readsBefore + 1);
  });
  expect(screen.getByText('Bien reçu. Vous êtes là le matin ?')).toBeOnTheScreen();
});
