import { ErrorMonitoring } from '@/core/errorMonitoring';
import { queryClient } from '@/queries/queryClient';
import { navigation, openApp, preparePhone, press, tryPress } from '@/testing/phone';
import { ARMCHAIR, GUITAR, PREPAID_TRUNK } from '@/testing/seed';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { CurrentUserProfileRoutes } from '../routes';

const report = jest.spyOn(ErrorMonitoring, 'exception').mockImplementation(() => {});
beforeEach(() => report.mockClear());

const { network, signIn } = preparePhone();

/** Replaces the value of a member in all answers of the server. If the value is undefined, the member is removed. */
function replaceInAnswers(member: string, value: unknown) {
  const replace = (name: string, current: unknown) => (name === member ? value : current);
  network.carry = async (send) => {
    const response = await send();
    return new Response(JSON.stringify(await response.json(), replace), response);
  };
}

const openRide = (ride: typeof ARMCHAIR) => () => navigation.navigate('Ride', ride);
const openEdit = () => navigation.navigate('EditRideStack', ARMCHAIR);
const openConversation = () => navigation.navigate('Conversation', GUITAR);
const openTab = (screen: 'ConversationsList' | 'RidesSearch') => () =>
  navigation.navigate('ConnectedBottomTab', { screen });
const openAccount = (screen: keyof CurrentUserProfileRoutes) => () =>
  navigation.navigate('ConnectedBottomTab', {
    screen: 'CurrentUserProfileStack',
    params: { screen, initial: false },
  });

const ANYWHERE = { includeHiddenElements: true };
const LATEST_MESSAGE = 'Bien reçu. Vous êtes là le matin ?';
const NO_CONVERSATION = "Vous n'avez pas de discussion en cours";

test.each<[member: string, value: null | undefined, person: string, open: () => void, text: string]>([
  ['historic', undefined, 'claire', openRide(PREPAID_TRUNK), 'Annonce créée'],
  ['historic', null, 'claire', openRide(PREPAID_TRUNK), 'Annonce créée'],
  ['ride_objects_attributes', null, 'karim', openRide(GUITAR), '0 objet'],
  ['ride_objects_attributes', null, 'sophie', openEdit, 'Suivant'],
  ['photos', null, 'sophie', openEdit, 'Suivant'],
  ['owner', undefined, 'karim', openRide(GUITAR), 'Réf. 1010'],
  ['ride', null, 'karim', openTab('ConversationsList'), NO_CONVERSATION],
  ['ride', null, 'karim', openConversation, LATEST_MESSAGE],
  ['receivers', undefined, 'karim', openTab('ConversationsList'), 'Boîte de réception'],
  ['receivers', undefined, 'karim', openConversation, LATEST_MESSAGE],
  ['messages', null, 'karim', openTab('ConversationsList'), 'Sophie Martin'],
  ['messages', null, 'karim', openConversation, 'Confirmer la collecte'],
  ['documents', null, 'karim', openAccount('CurrentUserProfile'), 'Déconnexion'],
  ['documents', null, 'sandrine', openAccount('Infos'), 'Mes informations'],
])('with "%s" %p in the answers, %s can use the screen', async (member, value, person, open, text) => {
  await signIn(person);
  replaceInAnswers(member, value);
  openApp();
  await act(async () => open());
  await screen.findAllByText(text);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(report).not.toHaveBeenCalled();
});

/** A value that makes a component throw when the component renders this value as a text or a list. */
const BROKEN = { length: 1 };

test.each<[place: string, open: () => void, member: string, text: string]>([
  ['screen over the tabs', openRide(GUITAR), 'ride_objects_attributes', 'Guitare'],
  ['tab', openTab('ConversationsList'), 'receivers', 'Sophie Martin'],
  ['screen within a tab', openAccount('Transactions'), 'title', 'Valise'],
  ['list over the map', openTab('RidesSearch'), 'title', 'Fauteuil en cuir'],
])('a %s that throws an error fails alone, and its retry loads the data again', async (...row) => {
  const [, open, member, text] = row;
  await signIn('karim');
  replaceInAnswers(member, BROKEN);
  openApp();
  await act(async () => open());
  await screen.findByText('Oups !');
  expect(report).toHaveBeenCalled();

  network.carry = (send) => send();
  await press('Réessayer');
  await screen.findAllByText(text, ANYWHERE);
  expect(screen.queryByText('Oups !')).toBeNull();
});

test('the back button of a failed screen returns to the one below', async () => {
  await signIn('karim');
  replaceInAnswers('ride_objects_attributes', BROKEN);
  openApp();
  await act(async () => openRide(GUITAR)());
  await screen.findByText('Oups !');
  await press('Revenir en arrière');
  expect(navigation.getCurrentRoute()?.name).toBe('RidesSearch');
});

test('a link to another ride opens it in place of a ride that has failed', async () => {
  await signIn('karim');
  openApp();
  await screen.findByText('Fauteuil en cuir', ANYWHERE);
  replaceInAnswers('ride_objects_attributes', BROKEN);
  await act(async () => openRide(GUITAR)());
  await screen.findByText('Oups !');
  network.carry = (send) => send();
  await act(async () => openRide(ARMCHAIR)());
  await screen.findByText('Réf. 1001');
  expect(screen.queryByText('Oups !')).toBeNull();
});

test('a sheet that throws an error closes with a toast, and can be opened again', async () => {
  await signIn('karim');
  replaceInAnswers('humanize_cancel_reason', BROKEN);
  openApp();
  await act(async () => openRide(GUITAR)());
  await screen.findByRole('button', { name: 'Annuler la livraison' });
  network.carry = (send) => send();
  await press('Annuler la livraison');
  await screen.findByText("Une erreur s'est produite 😕");
  expect(report).toHaveBeenCalled();
  // Wait for the page below the sheet, which is hidden until the sheet has closed.
  await screen.findByText('Réf. 1010');
  expect(screen.queryByRole('dialog', ANYWHERE)).toBeNull();

  await waitFor(async () => {
    await tryPress('Annuler la livraison');
    expect(screen.getByText('Je ne peux plus effectuer la livraison')).toBeOnTheScreen();
  });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});
