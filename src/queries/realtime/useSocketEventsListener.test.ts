import type { AuthSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import { act, waitFor } from '@testing-library/react-native';
import { USE_CURRENT_USER_QUERY_KEY } from '../invalidate';
import { queryClient } from '../queryClient';
import { renderRead } from '@/testing/answers';
import type { SocketEventCallbacks } from './registry';
import { useSocketEventsListener } from './useSocketEventsListener';

jest.mock('@/core/errorMonitoring', () => ({ ErrorMonitoring: { exception: jest.fn() } }));
// The test runner cannot load parts of the app on demand.
jest.mock('./loadClient', () => ({ loadClient: async () => jest.requireActual('@rails/actioncable') }));

/** The server's end of a connection, as far as the channel's client looks at it. */
class Socket {
  static CONNECTING = 0;
  static OPEN = 1;
  static CLOSED = 3;
  static all: Socket[] = [];
  static get open() {
    return Socket.all.filter(({ readyState }) => readyState !== Socket.CLOSED);
  }

  readyState = Socket.CONNECTING;
  protocol = 'actioncable-v1-json';
  received: { command: string; identifier: string }[] = [];
  onopen?: () => void;
  onmessage?: (message: { data: string }) => void;
  onclose?: () => void;

  constructor() {
    Socket.all.push(this);
  }
  send(text: string) {
    this.received.push(JSON.parse(text));
  }
  close() {
    // Android goes on connecting.
    if (this.readyState !== Socket.OPEN) return;
    this.readyState = Socket.CLOSED;
    this.onclose?.();
  }

  accept() {
    this.readyState = Socket.OPEN;
    this.onopen?.();
    this.say({ type: 'welcome' });
  }
  get identifier() {
    return this.received.at(-1)!.identifier;
  }
  say(frame: object) {
    this.onmessage?.({ data: JSON.stringify(frame) });
  }
  tell(event: string, payload: object = {}) {
    this.say({ identifier: this.identifier, message: { event, payload } });
  }
}

const signIn = (accessToken: string) => {
  const secrets: AuthSecrets = { accessToken, client: 'b', expiry: 'c', uid: 'd' };
  return act(async () => {
    applicationStore.getState().setSecrets(secrets);
    queryClient.setQueryData([USE_CURRENT_USER_QUERY_KEY], { id: 1 });
  });
};
const signOut = () =>
  act(async () => {
    queryClient.removeQueries();
    applicationStore.getState().resetAuthenticationSlice();
  });

const listen = (callbacks: SocketEventCallbacks) =>
  renderRead((given: { callbacks: SocketEventCallbacks }) => useSocketEventsListener(given), {
    callbacks,
  });

async function connect(): Promise<Socket> {
  await waitFor(() => expect(Socket.open).toHaveLength(1));
  const [socket] = Socket.open;
  socket!.accept();
  return socket!;
}

beforeAll(() => {
  jest.useFakeTimers();
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
});
beforeEach(() => {
  Socket.all = [];
});
afterEach(signOut);

test('listeners share a connection that tells who is signed in, and the last one closes it', async () => {
  const first = jest.fn();
  const second = jest.fn();
  const [one, two] = [listen({ 'new-message': first }), listen({ 'new-message': second })];
  await signIn('a');
  const socket = await connect();
  expect(socket.received.map(({ command }) => command)).toEqual(['subscribe']);
  expect(JSON.parse(socket.identifier)).toEqual({
    channel: 'WebNotificationsChannel',
    'access-token': 'a',
    client: 'b',
    uid: 'd',
  });

  const payload = { conversation_id: 3 };
  socket.tell('new-message', payload);
  socket.tell('ride-state-changed');
  expect([first.mock.calls, second.mock.calls]).toEqual([[[payload]], [[payload]]]);

  const changed = jest.fn();
  two.rerender({ callbacks: { 'new-message': changed } });
  one.unmount();
  socket.tell('new-message', payload);
  expect([first, second, changed].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  expect(Socket.open).toEqual([socket]);

  two.unmount();
  expect(Socket.open).toEqual([]);
});

test('a listener that stays hears again after a second sign-in', async () => {
  const signOutBanned = jest.fn();
  listen({ 'user-banned': signOutBanned });
  await signIn('a');
  const socket = await connect();
  await signOut();
  expect(Socket.open).toEqual([]);

  await signIn('b');
  const next = await connect();
  expect(JSON.parse(next.identifier)['access-token']).toBe('b');
  socket.tell('user-banned');
  expect(signOutBanned).not.toHaveBeenCalled();
  next.tell('user-banned');
  expect(signOutBanned).toHaveBeenCalledTimes(1);
});

test('what the device remembers of a user opens nothing, and a listener that leaves meanwhile is forgotten', async () => {
  const early = jest.fn();
  const { unmount } = listen({ 'new-message': early });
  await act(async () =>
    applicationStore.getState().setSecrets({ accessToken: 'a', client: 'b', expiry: 'c', uid: 'd' }),
  );
  unmount();
  const other = listen({});
  await signIn('a');
  const socket = await connect();
  socket.tell('new-message');
  expect(early).not.toHaveBeenCalled();
  other.unmount();
  expect(Socket.open).toEqual([]);
});

test('a connection that is not open yet closes too', async () => {
  const { unmount } = listen({});
  await signIn('a');
  await waitFor(() => expect(Socket.open).toHaveLength(1));
  unmount();
  Socket.open[0]!.accept();
  expect(Socket.open).toEqual([]);
});

test('a page keeps its own event functions', () => {
  const { addEventListener } = globalThis;
  const own = jest.fn();
  globalThis.addEventListener = own;
  jest.isolateModules(() => void require('./openChannel'));
  expect(globalThis.addEventListener).toBe(own);
  globalThis.addEventListener = addEventListener;
});

test('after a refusal whoever listens tries again, and the next listener at once', async () => {
  const heard = jest.fn();
  const { unmount } = listen({ 'new-message': heard });
  await signIn('a');
  const socket = await connect();
  socket.say({ type: 'reject_subscription', identifier: socket.identifier });
  expect(Socket.open).toEqual([]);

  jest.advanceTimersByTime(30_000);
  const next = await connect();
  next.tell('new-message');
  expect(heard).toHaveBeenCalledTimes(1);
  next.say({ type: 'reject_subscription', identifier: next.identifier });
  listen({});
  await connect();
  unmount();
});
