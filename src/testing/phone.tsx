import { apiClient } from '@/api/apiClient';
import { createApiClient } from '@/api/createApiClient';
import { transformHeadersToSecrets, transformSecretsToHeaders } from '@/api/secrets';
import { ConnectedStack } from '@/app/connected/ConnectedStack';
import type { ConnectedStackRoutes } from '@/app/routes';
import { Toast } from '@/components/toast/Toast';
import { applicationStore } from '@/core/applicationStore';
import { ENV_DEV } from '@/core/developmentSettings';
import '@/i18n/signedInTexts';
import { queryClient } from '@/queries/queryClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { WebSocket as Socket } from 'ws';
import { type Sandbox, startSandbox } from '../../sandbox/main';

/*
 * Runs the phone app in Jest against a real local marketplace, for tests in `src`. Import this file before anything of
 * the app, so that the mocks below are in place when the app's modules load.
 */
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  ENVIRONMENT_VARIABLES: jest.requireActual('@/core/developmentSettings').ENV_DEV,
}));
// Jest does not support the dynamic `import()` with which the app loads the realtime client.
jest.mock('@/queries/realtime/loadClient', () => ({
  loadClient: async () => jest.requireActual('@rails/actioncable'),
}));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: false }),
}));
// FlashList renders only the rows that fit its measured size, and nothing has a size in Jest.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 200 }),
}));

export const navigation = createNavigationContainerRef<ConnectedStackRoutes>();

/** Stands for the network: calls `send` to reach the marketplace, or throws or answers itself to simulate a failure. */
export type Carry = (
  send: () => Promise<Response>,
  request: { method: string; path: string },
) => Promise<Response>;

/** Starts a marketplace for the tests of one file. `network.carry` lets requests fail; it is reset after each test. */
export function preparePhone() {
  let sandbox: Sandbox;
  const network: { carry: Carry } = { carry: (send) => send() };
  const { fetch } = globalThis;

  beforeAll(async () => {
    sandbox = await startSandbox({ port: 0, quiet: true });
    const address = new URL(ENV_DEV.apiUrl).origin;
    // The app opens payment pages only on the host of `mangoPayBaseUrl`: set the real one, with the sandbox's port.
    Object.assign(ENV_DEV, {
      mangoPayBaseUrl: `${sandbox.url}/provider`,
      cableUrl: `${sandbox.url.replace('http', 'ws')}/cable`,
    });
    globalThis.WebSocket = Socket as unknown as typeof WebSocket;
    globalThis.fetch = async (url, options) => {
      // Requests of other devices (`signInElsewhere`) skip `network.carry`, which is this phone's network.
      if (String(url).startsWith(`${sandbox.url}/api`)) return fetch(url, options);
      const response = await network.carry(() => fetch(String(url).replace(address, sandbox.url), options), {
        method: options?.method ?? 'GET',
        path: new URL(String(url)).pathname,
      });
      // `response.json()` gives objects of another JavaScript realm, which the query cache takes for changed records.
      return Object.assign(response, { json: async () => JSON.parse(await response.text()) });
    };
  });
  // `sandbox` is undefined if it failed to start; a second error here would hide the first.
  afterAll(() => sandbox?.close());
  afterEach(() => {
    network.carry = (send) => send();
    queryClient.clear();
  });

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

  async function signIn(person: string) {
    // The cache may hold records of the user who was signed in before.
    queryClient.clear();
    applicationStore.setState({ secrets: await startSession(apiClient, person) });
  }

  /** Signs a person in on another device and returns the API endpoints that act for them. */
  async function signInElsewhere(person: string) {
    const client = createApiClient({ baseURL: `${sandbox.url}/api/v1` });
    await startSession(client, person);
    return client.endpoints;
  }

  return { network, control, signIn, signInElsewhere };
}

async function startSession({ endpoints, instance }: ReturnType<typeof createApiClient>, person: string) {
  const { headers } = await endpoints.authentication.signInWithEmailAndPassword({
    email: `${person}@velmaro.test`,
    password: 'Velmaro1!',
  });
  const secrets = transformHeadersToSecrets(headers);
  instance.setHeaders(transformSecretsToHeaders(secrets));
  return secrets;
}

/** Renders the app for the person of `signIn`. */
export function openApp() {
  return render(
    <QueryClientProvider client={queryClient}>
      <Toast>
        <NavigationContainer ref={navigation}>
          <ConnectedStack />
        </NavigationContainer>
      </Toast>
    </QueryClientProvider>,
  );
}

/** Closes the app and starts it again, with an empty query cache and the stored application state. */
export async function restartApp(): Promise<void> {
  screen.unmount();
  queryClient.clear();
  openApp();
  await act(async () => {});
}

/** Puts the app in the background and back in front, which refetches the queries on screen. */
export async function leaveAppAndReturn(): Promise<void> {
  act(() => focusManager.setFocused(false));
  await act(async () => focusManager.setFocused(true));
}

/**
 * Presses the last enabled button of this name: a header's arrow may have the same name as the button below. Returns
 * false if there is none, or if it takes no touches because it is faded out.
 */
export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  const target = screen.queryAllByRole(role, { name, disabled: false }).at(-1);
  if (!target || !takesTouches(target)) return false;
  await act(async () => void fireEvent.press(target));
  return true;
}

const takesTouches = ({ props, parent }: ReactTestInstance): boolean =>
  props.pointerEvents !== 'none' && (parent === null || takesTouches(parent));

/** Types into the last field with this label. Returns false if there is none. */
export async function type(label: string | RegExp, text: string) {
  const field = screen.queryAllByLabelText(label).at(-1);
  if (field) await act(async () => void fireEvent.changeText(field, text));
  return Boolean(field);
}

export const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

const findScreens = (event: 'onAppear' | 'onDismissed') =>
  screen.root.findAll(({ props }) => typeof props[event] === 'function');

/** Swipes back as on iOS, where the native stack calls `onDismissed` once the screen has gone. */
export const swipeBack = () =>
  act(async () => {
    const { gestureEnabled = true, onDismissed } = findScreens('onDismissed').at(-1)!.props;
    if (gestureEnabled) onDismissed({ nativeEvent: { dismissCount: 1 } });
  });

/** Ends the transition to the newest screen. On Android, a wizard renders its step only after that. */
export const endTransition = () => act(async () => findScreens('onAppear').at(-1)?.props.onAppear());
