import { createApiClient } from '@/api/createApiClient';
import { transformHeadersToSecrets, transformSecretsToHeaders } from '@/api/secrets';
import { ConnectedStack } from '@/app/connected/ConnectedStack';
import { useConfigureQueries } from '@/app/root/useConfigureQueries';
import type { ConnectedStackRoutes } from '@/app/routes';
import { Toast } from '@/components/toast/Toast';
import { applicationStore } from '@/core/applicationStore';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { queryClient } from '@/queries/queryClient';
import { signInWithEmailAndPasswordMutation } from '@/screens/authentication/signIn/signInWithEmailAndPasswordMutation';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { WebSocket as Socket } from 'ws';
import { type Sandbox, startSandbox } from '../../sandbox/main';

export const navigation = createNavigationContainerRef<ConnectedStackRoutes>();

/** Stands for the network: calls `send` to reach the marketplace, or throws or answers itself to simulate a failure. */
export type Carry = (
  send: () => Promise<Response>,
  request: { method: string; path: string },
) => Promise<Response>;

const { mockDisk } = jest.requireMock<{ mockDisk: { stores: Map<string, Map<string, unknown>> } }>(
  'react-native-mmkv',
);

const getCredentials = (person: string) => ({ email: `${person}@velmaro.test`, password: 'Velmaro1!' });

/**
 * Runs the phone app in Jest against a real local marketplace. Each test starts with the seeded marketplace, an empty
 * phone and a network that works; `network.carry` lets requests fail.
 */
export function preparePhone() {
  let sandbox: Sandbox;
  const network: { carry: Carry } = { carry: (send) => send() };
  const { fetch } = globalThis;
  let isConnected = false;
  let hangUp = () => {};
  let end: Promise<never>;

  // Hide warnings. React warns about state updates outside `act`, because answers arrive at any time. Libraries warn
  // about Jest.
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});

  beforeAll(async () => {
    holdTimersInBackground();
    sandbox = await startSandbox({ port: 0, quiet: true });
    const address = new URL(ENVIRONMENT_VARIABLES.apiUrl).origin;
    // The app opens payment pages only on the host of `mangoPayBaseUrl`: set the real one, with the sandbox's port.
    ENVIRONMENT_VARIABLES.mangoPayBaseUrl = `${sandbox.url}/provider`;
    globalThis.WebSocket = class extends Socket {
      constructor(...parameters: ConstructorParameters<typeof Socket>) {
        super(...parameters);
        this.on('message', (data) => {
          isConnected ||= String(data).includes('confirm_subscription');
        });
      }
    } as unknown as typeof WebSocket;
    globalThis.fetch = async (url, options) => {
      // Requests of other devices (`signInElsewhere`) skip `network.carry`, which is this phone's network.
      if (String(url).startsWith(`${sandbox.url}/api`)) return fetch(url, options);
      const send = () => fetch(String(url).replace(address, sandbox.url), options);
      const request = { method: options?.method ?? 'GET', path: new URL(String(url)).pathname };
      const response = await Promise.race([network.carry(send, request), end]);
      // `response.json()` gives objects of another JavaScript realm, which the query cache takes for changed records.
      return Object.assign(response, { json: async () => JSON.parse(await response.text()) });
    };
  });
  beforeEach(async () => {
    network.carry = (send) => send();
    isConnected = false;
    end = new Promise((_, reject) => (hangUp = () => reject(new TypeError('The test has ended.'))));
    end.catch(() => {});
    ENVIRONMENT_VARIABLES.cableUrl = `${sandbox.url.replace('http', 'ws')}/cable`;
    for (const records of mockDisk.stores.values()) records.clear();
    applicationStore.setState(applicationStore.getInitialState());
    await control('POST', '/reset');
  });
  afterEach(() => {
    jest.useRealTimers();
    queryClient.clear();
    // Ends the requests that a test leaves without an answer: their timers would keep Jest's process alive.
    hangUp();
  });
  // `sandbox` is undefined if it failed to start; a second error here would hide the first.
  afterAll(() => sandbox?.close());

  /** Keeps realtime events from this phone until the end of the test. Call it before `openApp`. */
  function blockEvents() {
    ENVIRONMENT_VARIABLES.cableUrl = 'ws://127.0.0.1:9';
  }

  /** Waits until realtime events reach the open app. Call it before another person changes what the app shows. */
  const waitForEvents = () => waitFor(() => expect(isConnected).toBe(true));

  /** Calls a test control of the marketplace, such as `control('POST', '/events', …)`; see `sandbox/controls/`. */
  async function control(method: string, path: string, body: object = {}) {
    const headers = { 'Content-Type': 'application/json' };
    const response = await fetch(`${sandbox.url}/sandbox${path}`, {
      method,
      headers,
      ...(method !== 'GET' && { body: JSON.stringify(body) }),
    });
    return response.json();
  }

  const signIn = (person: string) =>
    signInWithEmailAndPasswordMutation(getCredentials(person), getTranslate('commons'));

  /** Signs a person in on another device and returns the API endpoints that act for them. */
  async function signInElsewhere(person: string) {
    const { endpoints, instance } = createApiClient({ baseURL: `${sandbox.url}/api/v1` });
    const { headers } = await endpoints.authentication.signInWithEmailAndPassword(getCredentials(person));
    instance.setHeaders(transformSecretsToHeaders(transformHeadersToSecrets(headers)));
    return endpoints;
  }

  return { network, blockEvents, waitForEvents, control, signIn, signInElsewhere };
}

function Watchers() {
  useConfigureQueries();
  return null;
}

/** Renders the app for the person of `signIn`. Pass `<RootStack />` for a visitor who registers. */
export function openApp(screens = <ConnectedStack />) {
  return render(
    <QueryClientProvider client={queryClient}>
      <Watchers />
      <Toast>
        <NavigationContainer ref={navigation}>{screens}</NavigationContainer>
      </Toast>
    </QueryClientProvider>,
  );
}

/** Closes the app and starts it again, with an empty query cache and the stored application state. */
export async function restartApp(screens?: ReactElement): Promise<void> {
  screen.unmount();
  queryClient.clear();
  openApp(screens);
  await act(async () => {});
}

/** The timers that were due while the app was in the background, with what they run. Undefined in the foreground. */
let overdueTimers: Map<unknown, () => void> | undefined;

/** No timer runs in the background. Those of the local marketplace wait too, because they share this process. */
function holdTimersInBackground() {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name] as (run: () => void, time?: number) => unknown;
    const startOnPhone = (run: (...values: unknown[]) => void, time?: number, ...values: unknown[]) => {
      const runNow = () => run(...values);
      const timer = start(() => (overdueTimers ? overdueTimers.set(timer, runNow) : runNow()), time);
      return timer;
    };
    globalThis[name] = startOnPhone as never;
  }
  for (const name of ['clearTimeout', 'clearInterval'] as const) {
    const clear = globalThis[name] as (timer: unknown) => void;
    globalThis[name] = (timer: unknown) => {
      overdueTimers?.delete(timer);
      clear(timer);
    };
  }
}

const setAppState = (state: 'active' | 'background') =>
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state });

/** Puts the app in the background and back in front, which refetches the queries on screen. */
export async function leaveAppAndReturn(whileAway?: () => unknown): Promise<void> {
  overdueTimers = new Map();
  await act(async () => setAppState('background'));
  await whileAway?.();
  await act(async () => {
    setAppState('active');
    const timers = overdueTimers?.values() ?? [];
    overdueTimers = undefined;
    for (const run of timers) run();
  });
}

type Button = [name: string | RegExp, role?: 'button' | 'radio' | 'checkbox'];

/**
 * Presses the last enabled button of this name: a header's arrow may have the same name as the button below. Returns
 * false if there is none, or if it takes no touches because it is faded out.
 */
export async function tryPress(...[name, role = 'button']: Button) {
  const target = screen.queryAllByRole(role, { name, disabled: false }).at(-1);
  if (!target || !takesTouches(target)) return false;
  await act(async () => void fireEvent.press(target));
  return true;
}

const takesTouches = ({ props, parent }: ReactTestInstance): boolean =>
  props.pointerEvents !== 'none' && (parent === null || takesTouches(parent));

/** Waits until the button takes a press, and presses it. Use `tryPress` in `waitFor`, which repeats its callback. */
export const press = (...button: Button) =>
  waitFor(async () => {
    if (!(await tryPress(...button))) throw new Error(`No button "${button[0]}" takes a press.`);
  });

/** Types into the last field with this label. Returns false if there is none. */
export async function tryType(label: string | RegExp, text: string) {
  const field = screen.queryAllByLabelText(label).at(-1);
  if (field) await act(async () => void fireEvent.changeText(field, text));
  return Boolean(field);
}

/** Waits for the field and types into it. */
export const type = (label: string | RegExp, text: string) =>
  waitFor(async () => {
    if (!(await tryType(label, text))) throw new Error(`There is no field "${label}".`);
  });

/** What a user does in a step: presses a button of this name, or types a text into a field. */
export type Step = string | RegExp | [label: string, text: string];

export async function take(steps: Step[]) {
  for (const step of steps) await (Array.isArray(step) ? type(...step) : press(step));
}

/** Sets the phone's clock until the end of the test. Timers keep running. */
export function setClock(now: number): void {
  const timers = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'] as const;
  jest.useFakeTimers({ now, doNotFake: [...timers, 'nextTick', 'queueMicrotask'] });
}

/** Gives the app time to do what the test then asserts has not happened. */
export const waitASecond = () => act(() => new Promise((resolve) => setTimeout(resolve, 1000)));

export const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

const findScreens = (event: 'onAppear' | 'onDismissed') =>
  screen.root.findAll(({ props }) => typeof props[event] === 'function');

/** Swipes back as on iOS, where the native stack calls `onDismissed` once the screen has gone. */
export const swipeBack = () =>
  act(async () => {
    const { gestureEnabled = true, onDismissed } = findScreens('onDismissed').at(-1)!.props;
    if (gestureEnabled) onDismissed({ nativeEvent: { dismissCount: 1 } });
  });

/** Ends the transition to the newest screen before its time. */
export const endTransition = () => act(async () => findScreens('onAppear').at(-1)?.props.onAppear());
