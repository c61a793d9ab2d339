import { useIsTablet } from '@/components/theme/useIsTablet';
import { unwrap } from '@/api/unwrap';
import { getTranslate } from '@/i18n/translate';
import { invalidate } from '@/queries/invalidate';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '@/queries/paged/useInfiniteConversations';
import * as system from '@/platform/system';
import { queryClient } from '@/queries/queryClient';
import * as realtime from '@/queries/realtime/loadClient';
import { signOut } from '@/session/signOut';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  pressBackButton,
  setClock,
  type,
  waitASecond,
} from '@/testing/phone';
import { COMMODE_AND_KARIM, COUCH, GUITAR, SHELF } from '@/testing/seed';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, StyleSheet, useWindowDimensions } from 'react-native';
import { deleteConversations } from './list/deleteConversations';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

jest.mock('@/components/theme/useIsTablet', () => ({ useIsTablet: jest.fn(() => false) }));

const { network, blockEvents, control, signIn, signInElsewhere } = preparePhone();

/** Two conversations about Nadia's ride. */
const [FIRST, SECOND] = [
  { ...COUCH, conversationId: 5103 },
  { ...COUCH, conversationId: 5104 },
];

const REPORT = 'Signaler cette conversation';
const NOT_THERE = "Cette conversation n'existe plus.";

test('a notification over a conversation opens another one, which loads and can be reported too', async () => {
  await signIn('nadia');
  openApp();
  await act(async () => navigation.navigate('Conversation', FIRST));
  await screen.findByTestId('conversation');
  await press('Plus d’actions');
  await press(REPORT);
  await press(REPORT);
  await waitFor(() => expect(screen.queryByRole('button', { name: REPORT })).toBeNull());
  await pressBackButton();

  let arrive = () => {};
  const journey = new Promise<void>((resolve) => (arrive = resolve));
  network.carry = async (send, { path }) => {
    if (path.endsWith(`/conversations/${SECOND.conversationId}`)) await journey;
    return send();
  };
  await act(async () => navigation.navigate('Conversation', SECOND));
  expect(screen.queryByText(NOT_THERE)).toBeNull();
  expect(screen.queryByTestId('conversation')).toBeNull();
  arrive();
  await screen.findByTestId('conversation');
  await press('Plus d’actions');
  expect(screen.getByRole('button', { name: REPORT })).toBeOnTheScreen();
});

test('the list scrolls to a message that is sent while older ones are on screen', async () => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  const list = await screen.findByTestId('conversation');
  const holdsPlace = () => list.props.maintainVisibleContentPosition !== undefined;
  const [contentSize, layoutMeasurement] = [{ height: 2000 }, { height: 600 }];
  const nativeEvent = { contentOffset: { x: 0, y: 500 }, contentSize, layoutMeasurement };
  await act(async () => fireEvent.scroll(list, { nativeEvent }));
  expect(holdsPlace()).toBe(true);
  network.carry = () => new Promise(() => {});
  await type('Écrire un message', 'Bonjour');
  await press('Envoyer');
  expect(holdsPlace()).toBe(false);
});

test.each([
  ['an empty object', () => new Response('{}')],
  ['no content', () => new Response(null, { status: 204 })],
])('a message that the server answers with %s shows once in the conversation', async (_, answer) => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByTestId('conversation');
  network.carry = async (send, { method, path }) => {
    const response = await send();
    return method === 'POST' && path.endsWith('/messages') ? answer() : response;
  };
  await type('Écrire un message', 'Oui, à gauche.');
  await press('Envoyer');
  await waitFor(() => expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue(''));
  await waitASecond();
  expect(screen.getAllByText('Oui, à gauche.')).toHaveLength(1);
});

test('on iPhones, the correction of a message that was just sent does not fill the field again', async () => {
  const iPhone = jest.replaceProperty(system, 'operatingSystem', 'ios');
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByTestId('conversation');
  await type('Écrire un message', 'Oui, à gauhce');
  setClock(Date.now());
  await press('Envoyer');
  await type('Écrire un message', 'Oui, à gauche');
  expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue('');
  await type('Écrire un message', 'E');
  expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue('E');
  iPhone.restore();
});

test.each([
  ['it is sent again', () => press('Envoyer')],
  ['it shows in the conversation', () => act(() => invalidate())],
  ['the user empties it', () => type('Écrire un message', '').then(() => act(() => invalidate()))],
])(
  'a message whose answer was lost stays in the field until %s, and can then be repeated',
  async (_, goOn) => {
    await signIn('sophie');
    openApp();
    await act(async () => navigation.navigate('Conversation', GUITAR));
    await screen.findByTestId('conversation');
    let isOffline = false;
    network.carry = async (send, { method, path }) => {
      const isMessage = method === 'POST' && path.endsWith('/messages');
      if (isMessage) await send();
      isOffline ||= isMessage;
      return isOffline ? Promise.reject(new TypeError('Network request failed')) : send();
    };
    const text = 'Oui, à gauche.';
    await type('Écrire un message', text);
    await press('Envoyer');
    await screen.findByText(/^Une erreur/);
    expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue(text);

    network.carry = (send) => send();
    await goOn();
    await waitFor(() => expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue(''));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.getAllByText(text)).toHaveLength(1);
    const sent = await control(
      'GET',
      `/requests?path=/api/v1/rides/${GUITAR.rideId}/conversations/${GUITAR.conversationId}/messages`,
    );
    expect(sent).toHaveLength(1);

    await type('Écrire un message', text);
    await press('Envoyer');
    await waitFor(() => expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue(''));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.getAllByText(text)).toHaveLength(2);
  },
);

test.each([
  ['is sent', () => press('Envoyer')],
  ['stays in the field', () => act(() => invalidate())],
])('of two messages that came back into the field, only the one that has not arrived %s', async (_, goOn) => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByTestId('conversation');
  let loseNetwork = () => {};
  const loss = new Promise<void>((resolve) => (loseNetwork = resolve));
  let isOffline = false;
  network.carry = async (send, { method, path }) => {
    if (method === 'POST' && path.endsWith('/messages')) {
      await send();
      await loss;
      isOffline = true;
    }
    return isOffline ? Promise.reject(new TypeError('Network request failed')) : send();
  };
  await type('Écrire un message', 'Oui, à gauche.');
  await press('Envoyer');
  await type('Écrire un message', 'Au fond.');
  await act(async () => loseNetwork());
  await screen.findByText(/^Une erreur/);

  network.carry = (send) => send();
  await goOn();
  const field = screen.getByLabelText('Écrire un message');
  await waitFor(() => expect(field.props.value).not.toContain('Oui, à gauche.'));
  if (field.props.value) await press('Envoyer');
  await screen.findByText('Au fond.');
  const { messages } = unwrap(await (await signInElsewhere('sophie')).rides.getRideConversation(GUITAR));
  expect(messages?.slice(-2).map(({ message }) => message)).toEqual(['Oui, à gauche.', 'Au fond.']);
});

test('a message lost while its conversation loads is not mistaken for an earlier one with the same text', async () => {
  await signIn('sophie');
  const text = 'Merci !';
  const { rides } = await signInElsewhere('sophie');
  await rides.sendMessage({ ...GUITAR, message: text });

  let arrive = () => {};
  const journey = new Promise<void>((resolve) => (arrive = resolve));
  let isFirst = true;
  network.carry = async (send, { method, path }) => {
    if (method === 'POST' && path.endsWith('/messages')) throw new TypeError('Network request failed');
    if (isFirst && path.endsWith(`/conversations/${GUITAR.conversationId}`)) {
      isFirst = false;
      await journey;
    }
    return send();
  };
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await type('Écrire un message', text);
  await press('Envoyer');
  await screen.findByText(/^Une erreur/);
  arrive();
  await screen.findByTestId('conversation');
  expect(screen.getByLabelText('Écrire un message')).toHaveDisplayValue(text);
});

test('the delivery code is added below a half-written message, once', async () => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', SHELF));
  await type('Écrire un message', 'Sonnez chez Leroy.');
  const field = screen.getByLabelText('Écrire un message');
  for (let time = 0; time < 2; time++) {
    await press('Voir le code de confirmation');
    await press('Envoyer le code au transporteur');
    await waitFor(() => expect(field.props.value).toContain('2750'));
  }
  expect(field).toHaveDisplayValue('Sonnez chez Leroy.\nVoici le code pour confirmer la livraison : 2750');
});

test('a message that was still unsent at sign-out is not sent by the next user', async () => {
  const sophie = await signInElsewhere('sophie');
  await signIn('karim');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByTestId('conversation');
  let arrive = () => {};
  const journey = new Promise<void>((resolve) => (arrive = resolve));
  network.carry = async (send, { path }) => {
    const answer = await send();
    if (path.endsWith('/messages')) await journey;
    return answer;
  };
  for (const text of ['Un', 'Deux']) {
    await type('Écrire un message', text);
    await press('Envoyer');
  }
  await signOut();
  await signIn('sophie');
  await act(async () => arrive());
  await waitASecond();
  const { messages } = unwrap(await sophie.rides.getRideConversation(GUITAR));
  expect(messages?.slice(-2).map(({ message, author }) => `${author.id} ${message}`)).toEqual([
    '2 Petite question : il y a un ascenseur ?',
    '2 Un',
  ]);
});

test('a deletion that fails after sign-out does not show the conversations to the next user', async () => {
  await signIn('karim');
  const list = [USE_INFINITE_CONVERSATIONS_QUERY_KEY, {}];
  queryClient.setQueryData(list, { pages: [{ conversations: [{ id: GUITAR.conversationId }] }] });
  let fail = () => {};
  network.carry = () => new Promise((_, reject) => (fail = () => reject(new TypeError('Lost'))));
  const deletion = deleteConversations({ selectedConversations: [GUITAR], t: getTranslate('commons') });
  await signOut();
  network.carry = (send) => send();
  await signIn('sophie');
  network.carry = () => Promise.reject(new TypeError('Lost'));
  fail();
  await expect(deletion).rejects.toThrow();
  expect(queryClient.getQueryData(list)).toBeUndefined();
});

test('a conversation that failed to load has no message field until a retry succeeds', async () => {
  await signIn('sophie');
  openApp();
  await control('POST', '/answers', { path: '/api/v1/rides/*/conversations/*', status: 403, body: {} });
  await act(async () => navigation.navigate('Conversation', GUITAR));
  const tryAgain = await screen.findByText('Réessayer');
  expect(screen.queryByLabelText('Écrire un message')).toBeNull();
  await act(async () => fireEvent.press(tryAgain));
  expect(screen.queryByText(NOT_THERE)).toBeNull();
  await screen.findByTestId('conversation');
  expect(screen.getByLabelText('Écrire un message')).toBeOnTheScreen();
});

test('a conversation that was read leaves the list of unread ones, even without an event of the server', async () => {
  blockEvents();
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('ConnectedBottomTab', { screen: 'ConversationsList' }));
  await press('Non lus', 'radio');
  const row = await screen.findByText(/^Guitare folk de/);
  await act(async () => fireEvent.press(row));
  await screen.findByTestId('conversation');
  await pressBackButton();
  await waitFor(() => expect(screen.queryByText(/^Guitare folk de/)).toBeNull());
});

test('a message sent before the realtime channel has connected shows in the open conversation', async () => {
  let connect = () => {};
  const connection = new Promise<void>((resolve) => (connect = resolve));
  const { loadClient } = realtime;
  const load = jest.spyOn(realtime, 'loadClient').mockImplementation(() => connection.then(loadClient));
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', GUITAR));
  await screen.findByTestId('conversation');
  await waitFor(() => expect(load).toHaveBeenCalled());
  const { rides } = await signInElsewhere('karim');
  await rides.sendMessage({ ...GUITAR, message: 'Je suis en bas !' });
  connect();
  await screen.findByText('Je suis en bas !');
  load.mockRestore();
});

test('the list shows days instead of hours when the app returns to the foreground a day later', async () => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('ConnectedBottomTab', { screen: 'ConversationsList' }));
  const countHours = () => screen.queryAllByText(/^\d\d:\d\d$/).length;
  await waitFor(() => expect(countHours()).toBeGreaterThan(0));

  await leaveAppAndReturn(() => setClock(Date.now() + 86_400_000));
  expect(countHours()).toBe(0);
});

test('booking at a new price is refused when the carrier has just proposed another one', async () => {
  await signIn('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', COMMODE_AND_KARIM));
  await press('Réserver');
  const { rides } = await signInElsewhere('karim');
  await act(() => rides.createRideOfferProposal({ ...COMMODE_AND_KARIM, amount: 9000 }));
  await press('Oui, je réserve');
  await screen.findByText(/^Un autre prix a été proposé/);
  expect(navigation.getCurrentRoute()?.name).toBe('Conversation');
  expect(await screen.findByText('100 €', { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  ['an iPhone', 34, () => navigation.navigate('Conversation', GUITAR)],
  ['an iPad', 20, () => navigation.navigate('ConnectedBottomTab', { screen: 'CombinedConversations' })],
])('the keyboard of %s leaves 12 points below the message field', async (device, bottom, open) => {
  const insets = { top: 0, left: 0, right: 0 };
  jest.mocked(useSafeAreaInsets).mockReturnValue({ ...insets, bottom });
  jest.mocked(useIsTablet).mockReturnValue(device === 'an iPad');
  await signIn('sophie');
  openApp();
  await act(async () => open());

  let element: ReactTestInstance | null = await screen.findByLabelText('Écrire un message');
  let room = 0;
  for (; element && !('keyboardVerticalOffset' in element.props); element = element.parent) {
    if (typeof element.type === 'string') room += StyleSheet.flatten(element.props.style)?.paddingBottom ?? 0;
  }
  expect(room + element!.props.keyboardVerticalOffset).toBe(12);
  jest.mocked(useSafeAreaInsets).mockReturnValue({ ...insets, bottom: 0 });
});

describe('on tablets', () => {
  beforeEach(() => void jest.mocked(useIsTablet).mockReturnValue(true));
  const openTab = () =>
    act(async () => navigation.navigate('ConnectedBottomTab', { screen: 'CombinedConversations' }));

  test('a conversation stays open when the window becomes as narrow as a phone, and wide again', async () => {
    jest.mocked(useIsTablet).mockImplementation(() => useWindowDimensions().width > 744);
    const setWidth = (width: number) =>
      act(async () => Dimensions.set({ window: { width, height: 1000, scale: 2, fontScale: 1 } }));
    await setWidth(1024);
    await signIn('nadia');
    openApp();
    await openTab();
    await act(async () =>
      navigation.navigate('ConnectedBottomTab', { screen: 'CombinedConversations', params: SECOND }),
    );
    await setWidth(600);
    expect(navigation.getCurrentRoute()).toMatchObject({ name: 'Conversation', params: SECOND });
    await pressBackButton();
    expect(navigation.getCurrentRoute()?.name).toBe('ConversationsList');
    await act(async () => navigation.navigate('Conversation', FIRST));
    await setWidth(1024);
    expect(navigation.getCurrentRoute()).toMatchObject({ name: 'CombinedConversations', params: FIRST });
  });

  test('a list that failed to load shows the reason and a retry button', async () => {
    await signIn('sophie');
    openApp();
    const refusal = { status: 403, body: { error: 'Pas maintenant.' } };
    await control('POST', '/answers', { path: '/api/v1/conversations', ...refusal });
    await openTab();
    expect(await screen.findByText('Pas maintenant.')).toBeOnTheScreen();
    await press('Réessayer');
    expect(await screen.findByTestId('conversation')).toBeOnTheScreen();
  });

  test('after a deletion the next conversation opens, and after the last one the empty text shows', async () => {
    await signIn('maxime');
    // Lose the first answer to each deletion, so that the app sends it again.
    const told = new Set<string>();
    network.carry = async (send, { method, path }) => {
      const answer = await send();
      if (method !== 'DELETE' || told.has(path)) return answer;
      told.add(path);
      throw new TypeError('Network request failed');
    };
    openApp();
    await openTab();
    await screen.findByRole('heading', { name: 'Nadia C.' });
    const sofa = await screen.findByText(/^Canapé en velours de/);
    await act(async () => fireEvent(sofa, 'longPress'));
    await press('Supprimer');
    await screen.findByRole('heading', { name: /^Thibault / });

    // `press` waits for the button, which the first deletion may still block.
    await act(async () => fireEvent.press(screen.getByText(/^Tableau encadré de/)));
    await press('Supprimer');
    await waitFor(() => expect(screen.queryByTestId('conversation')).toBeNull());
    expect(told.size).toBe(2);
    expect(screen.getByText("Vous n'avez pas de discussion en cours")).toBeOnTheScreen();
  });
});
