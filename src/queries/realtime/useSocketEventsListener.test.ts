import type { AuthSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { USE_CURRENT_USER_QUERY_KEY } from '../invalidate';
import { queryClient } from '../queryClient';
import { renderRead } from '@/testing/answers';
import type { SocketEventCallbacks } from './registry';
import { useSocketEventsListener } from './useSocketEventsListener';

jest.mock('@/core/errorMonitoring', () => ({ ErrorMonitoring: { exception: jest.fn() } }));

/** The server's end of a connection, with the members that the library uses. */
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
    // Like Android, ignore `close` while connecting.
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

test('listeners share one connection with the secrets of the session, which closes with the last listener', async () => {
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

test('a listener that stays mounted receives events again after the next sign-in', async () => {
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

test('no connection opens until the current user has loaded; a listener unmounted before that is not called', async () => {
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

test('when the last listener unmounts while connecting, the connection closes too', async () => {
  const { unmount } = listen({});
  await signIn('a');
  await waitFor(() => expect(Socket.open).toHaveLength(1));
  unmount();
  Socket.open[0]!.accept();
  expect(Socket.open).toEqual([]);
});

test("a browser's `addEventListener` is not replaced", () => {
  const { addEventListener } = globalThis;
  const own = jest.fn();
  globalThis.addEventListener = own;
  jest.isolateModules(() => void require('./openChannel'));
  expect(globalThis.addEventListener).toBe(own);
  globalThis.addEventListener = addEventListener;
});

test('a connection that broke in the background is opened again as soon as the app returns', async () => {
  listen({});
  await signIn('a');
  const socket = await connect();
  const refetch = jest.fn();
  const stopListening = focusManager.subscribe(refetch);
  act(() => focusManager.setFocused(false));
  jest.setSystemTime(Date.now() + 60_000);
  act(() => focusManager.setFocused(true));
  jest.advanceTimersByTime(500);
  expect(Socket.open).not.toContain(socket);
  refetch.mockClear();
  const next = await connect();
  next.say({ type: 'confirm_subscription', identifier: next.identifier });
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(Socket.all).toHaveLength(2);
  stopListening();
});

test('a connection that is being opened again stays closed if the session ends meanwhile', async () => {
  listen({});
  await signIn('a');
  await connect();
  act(() => focusManager.setFocused(false));
  jest.setSystemTime(Date.now() + 60_000);
  act(() => focusManager.setFocused(true));
  await signOut();
  for (const socket of Socket.open) socket.accept();
  jest.advanceTimersByTime(500);
  expect(Socket.open).toHaveLength(0);
});

test('a refused connection is tried again after 30 seconds, or at once when another listener mounts', async () => {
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
