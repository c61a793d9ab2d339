import { navigation, openApp, preparePhone, press } from '../../../sandbox/phone';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { act, configure, screen, waitFor } from '@testing-library/react-native';
import type { CurrentUserProfileRoutes } from '../routes';

configure({ asyncUtilTimeout: 20_000 });
// Answers arrive while the test does something else, of which React complains.
jest.spyOn(console, 'error').mockImplementation(() => {});
const report = jest.spyOn(ErrorMonitoring, 'exception').mockImplementation(() => {});
beforeEach(() => report.mockClear());

const { network, signIn } = preparePhone();

const ANYWHERE = { includeHiddenElements: true };
const LATEST_MESSAGE = 'Bien reçu. Vous êtes là le matin ?';

/** Puts a value in place of every member of that name in the answers to a path. */
function replaceInAnswers(path: RegExp, member: string, value: unknown) {
  network.carry = async (send, request) => {
    const response = await send();
    if (!path.test(request.path)) return response;
    const replace = (name: string, current: unknown) => (name === member ? value : current);
    return new Response(JSON.stringify(await response.json(), replace), response);
  };
}

const openRide = (rideId: number) => () => navigation.navigate('Ride', { rideId });
const openTab = (screen: 'ConversationsList' | 'RidesSearch') => () =>
  navigation.navigate('ConnectedBottomTab', { screen });
const openEdit = () => navigation.navigate('EditRideStack', { rideId: 1001 });
const openAccount = (screen: keyof CurrentUserProfileRoutes) => () =>
  navigation.navigate('ConnectedBottomTab', {
    screen: 'CurrentUserProfileStack',
    params: { screen, initial: false },
  });
const openConversation = () => navigation.navigate('Conversation', { rideId: 1010, conversationId: 5008 });

type Gap = [
  screen: string,
  person: string,
  open: () => void,
  path: RegExp,
  member: string,
  value: unknown,
  text: string,
];

test.each<Gap>([
  ['tracking', 'claire', openRide(1032), /seller_tracking/, 'historic', undefined, 'Annonce créée'],
  ['tracking', 'claire', openRide(1032), /seller_tracking/, 'historic', null, 'Annonce créée'],
  ['ride', 'karim', openRide(1010), /./, 'ride_objects_attributes', null, '0 objet'],
  ['ride', 'karim', openRide(1010), /./, 'owner', undefined, 'Réf. 1010'],
  ['edited ride', 'sophie', openEdit, /./, 'ride_objects_attributes', null, 'Suivant'],
  ['list of conversations', 'karim', openTab('ConversationsList'), /./, 'receivers', null, 'Messagerie'],
  ['list of conversations', 'karim', openTab('ConversationsList'), /./, 'ride', null, 'Messagerie'],
  ['conversation', 'karim', openConversation, /./, 'receivers', undefined, LATEST_MESSAGE],
  ['conversation', 'karim', openConversation, /./, 'ride', null, LATEST_MESSAGE],
])('a %s shows to %s although something is missing', async (_, person, open, path, member, value, text) => {
  await signIn(person);
  replaceInAnswers(path, member, value);
  openApp();
  await act(async () => open());
  await screen.findAllByText(text);
  expect(report).not.toHaveBeenCalled();
});

/** No component can render it where it expects a text or a list. */
const BROKEN = { length: 1 };

test.each<[place: string, open: () => void, member: string, text: string]>([
  ['screen over the tabs', openRide(1010), 'ride_objects_attributes', 'Guitare'],
  ['tab', openTab('ConversationsList'), 'receivers', 'Sophie Martin'],
  ['screen within a tab', openAccount('Transactions'), 'title', 'Valise'],
  ['list over the map', openTab('RidesSearch'), 'title', 'Fauteuil en cuir'],
])('a %s that cannot render its data fails alone, and loads them again', async (_, open, member, text) => {
  await signIn('karim');
  replaceInAnswers(/./, member, BROKEN);
  openApp();
  await act(async () => open());
  await screen.findByText('Oups !');
  expect(report).toHaveBeenCalled();

  network.carry = (send) => send();
  await press('Réessayer');
  await screen.findAllByText(text, ANYWHERE);
  expect(screen.queryByText('Oups !')).toBeNull();
});

test('the way back leads away from a screen that has failed', async () => {
  await signIn('karim');
  replaceInAnswers(/./, 'ride_objects_attributes', BROKEN);
  openApp();
  await act(async () => openRide(1010)());
  await screen.findByText('Oups !');
  await press('Revenir en arrière');
  expect(navigation.getCurrentRoute()?.name).toBe('RidesSearch');
});

test('a sheet that cannot render its data closes and says so', async () => {
  await signIn('karim');
  replaceInAnswers(/reasons_available/, 'humanize_cancel_reason', BROKEN);
  openApp();
  await act(async () => openRide(1010)());
  await waitFor(async () => expect(await press('Annuler la livraison')).toBe(true));
  await screen.findByText("Une erreur s'est produite 😕");
  expect(report).toHaveBeenCalled();
  // The page below the sheet is hidden until the sheet has closed.
  await screen.findByText('Réf. 1010');
  expect(screen.queryByRole('dialog', ANYWHERE)).toBeNull();
});
