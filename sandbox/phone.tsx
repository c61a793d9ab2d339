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
import { type Sandbox, startSandbox } from './main';

/*
 * The app as on a phone, with a marketplace of its own behind it: for tests in `src`, which run with the phones' files.
 * They import this file first, so that these parts of a phone are replaced in time.
 */
jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  ENVIRONMENT_VARIABLES: jest.requireActual('@/core/developmentSettings').ENV_DEV,
}));
// The test runner cannot load parts of the app on demand.
jest.mock('@/queries/realtime/loadClient', () => ({
  loadClient: async () => jest.requireActual('@rails/actioncable'),
}));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: false }),
}));
// Lists draw as many rows as they have room for.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 800 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 200 }),
}));

export const navigation = createNavigationContainerRef<ConnectedStackRoutes>();

/** Carries a request to the marketplace; a test may lose it on the way. */
export type Carry = (
  send: () => Promise<Response>,
  request: { method: string; path: string },
) => Promise<Response>;

/** A marketplace for the tests of one file. */
export function preparePhone() {
  let sandbox: Sandbox;
  const network: { carry: Carry } = { carry: (send) => send() };
  const { fetch } = globalThis;

  beforeAll(async () => {
    sandbox = await startSandbox({ port: 0, quiet: true });
    const address = new URL(ENV_DEV.apiUrl).origin;
    // The provider's pages have the address under which they are called.
    Object.assign(ENV_DEV, {
      mangoPayBaseUrl: `${sandbox.url}/provider`,
      cableUrl: `${sandbox.url.replace('http', 'ws')}/cable`,
    });
    globalThis.WebSocket = Socket as unknown as typeof WebSocket;
    globalThis.fetch = async (url, options) => {
      // Only this phone asks by the address of the settings.
      if (String(url).startsWith(`${sandbox.url}/api`)) return fetch(url, options);
      const response = await network.carry(() => fetch(String(url).replace(address, sandbox.url), options), {
        method: options?.method ?? 'GET',
        path: new URL(String(url)).pathname,
      });
      // `response.json()` creates objects of the test runner's realm, which the query cache takes for changed records.
      return Object.assign(response, { json: async () => JSON.parse(await response.text()) });
    };
  });
  // Where it has not started, only the reason is to be read.
  afterAll(() => sandbox?.close());
  afterEach(() => {
    network.carry = (send) => send();
    queryClient.clear();
  });

  /** See the test controls of the sandbox. */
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
    // What somebody else has read before goes with their session.
    queryClient.clear();
    applicationStore.setState({ secrets: await startSession(apiClient, person) });
  }

  /** Somebody else, on a device and a network of their own. */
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

/** Starts the app for whoever is signed in. */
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

/** The phone has ended the app, and its owner opens it again. */
export async function restartApp(): Promise<void> {
  screen.unmount();
  queryClient.clear();
  openApp();
  await act(async () => {});
}

/** Another app comes to the front for a moment. All that is on screen is refetched. */
export async function leaveAppAndReturn(): Promise<void> {
  act(() => focusManager.setFocused(false));
  await act(async () => focusManager.setFocused(true));
}

/**
 * Where there are several, such as the arrow above and the button below, the last one. Says whether it could be pressed:
 * buttons ignore the finger for a moment after they have changed.
 */
export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  const target = screen.queryAllByRole(role, { name, disabled: false }).at(-1);
  if (!target || !hearsFingers(target)) return false;
  await act(async () => void fireEvent.press(target));
  return true;
}

const hearsFingers = ({ props, parent }: ReactTestInstance): boolean =>
  props.pointerEvents !== 'none' && (parent === null || hearsFingers(parent));

export async function type(label: string | RegExp, text: string) {
  const field = screen.queryAllByLabelText(label).at(-1);
  if (field) await act(async () => void fireEvent.changeText(field, text));
  return Boolean(field);
}

export const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

const findScreens = (event: 'onAppear' | 'onDismissed') =>
  screen.root.findAll(({ props }) => typeof props[event] === 'function');

/** From the left edge of an iPhone, which then tells that the screen has gone. */
export const swipeBack = () =>
  act(async () => {
    const { gestureEnabled = true, onDismissed } = findScreens('onDismissed').at(-1)!.props;
    if (gestureEnabled) onDismissed({ nativeEvent: { dismissCount: 1 } });
  });

/** Android draws a step when its screen has come to rest. */
export const endTransition = () => act(async () => findScreens('onAppear').at(-1)?.props.onAppear());
