import { apiClient } from '@/api/apiClient';
import { createApiClient } from '@/api/createApiClient';
import { transformHeadersToSecrets, transformSecretsToHeaders } from '@/api/secrets';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import { Toast } from '@/components/toast/Toast';
import { applicationStore } from '@/core/applicationStore';
import { ENV_DEV } from '@/core/developmentSettings';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { queryClient } from '@/queries/queryClient';
import { queryRideOfferProposals } from '@/queries/useRideOfferProposals';
import { createStackNavigator } from '@/platform/stack';
import { ConversationScreen } from '@/screens/conversations/ConversationScreen';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type Sandbox, startSandbox } from '../../../sandbox/main';
import type { ConnectedStackRoutes } from '../routes';

jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  ENVIRONMENT_VARIABLES: jest.requireActual('@/core/developmentSettings').ENV_DEV,
}));
jest.mock('@/queries/realtime/useSocketEventsListener', () => ({ useSocketEventsListener: () => {} }));

configure({ asyncUtilTimeout: 20_000 });
// Answers arrive while the test does something else, of which React complains.
jest.spyOn(console, 'error').mockImplementation(() => {});

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  const { fetch } = globalThis;
  const address = new URL(ENV_DEV.apiUrl).origin;
  globalThis.fetch = (url, options) => fetch(String(url).replace(address, sandbox.url), options);
});
afterAll(() => sandbox.close());
afterEach(() => queryClient.clear());

async function signIn({ endpoints, instance }: ReturnType<typeof createApiClient>, person: string) {
  const { headers } = await endpoints.authentication.signInWithEmailAndPassword({
    email: `${person}@velmaro.test`,
    password: 'Velmaro1!',
  });
  const secrets = transformHeadersToSecrets(headers);
  instance.setHeaders(transformSecretsToHeaders(secrets));
  return { secrets };
}

const Stack = createStackNavigator<ConnectedStackRoutes>();
const CONVERSATION = { rideId: 1002, conversationId: 5001 };
const OFFER = { rideId: 1002, offerId: 3001 };

test("a price that is being typed outlives the other party's, which no tap accepts before it was seen", async () => {
  applicationStore.setState(await signIn(apiClient, 'karim'));
  const owner = createApiClient({ baseURL: ENV_DEV.apiUrl });
  await signIn(owner, 'sophie');
  render(
    <QueryClientProvider client={queryClient}>
      <Toast>
        <OverlayHosts>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Conversation" component={ConversationScreen} initialParams={CONVERSATION} />
            </Stack.Navigator>
          </NavigationContainer>
        </OverlayHosts>
      </Toast>
    </QueryClientProvider>,
  );
  await waitFor(() => {
    fireEvent.press(screen.getByText('Faire une offre'));
    fireEvent.changeText(screen.getByLabelText('Prix'), '43');
  });

  const propose = async (amount: number) => {
    await act(async () => {
      await owner.endpoints.rides.createRideOfferProposal({ ...OFFER, amount });
      await queryClient.invalidateQueries();
    });
    return screen.findByText('Accepter', { includeHiddenElements: true });
  };
  const getAnswers = async () => {
    const proposals = await act(() => queryRideOfferProposals({ ...OFFER, t: getTranslate('commons') }));
    return proposals.map(({ rider_price, state }) => `${rider_price} ${state}`);
  };
  fireEvent.press(await propose(4900));
  expect(screen.getByLabelText('Prix')).toHaveDisplayValue('43');
  fireEvent.press(screen.getByText('Envoyer ma proposition'));
  await waitFor(() => expect(screen.queryByLabelText('Prix')).toBeNull());
  expect(await getAnswers()).toEqual(['4500 cancelled', '4410 cancelled', '4300 created']);

  const accept = await propose(2000);
  fireEvent.press(accept);
  expect(await getAnswers()).toContain('1800 created');
  await waitFor(async () => {
    fireEvent.press(accept);
    expect(await getAnswers()).toContain('1800 accepted');
  });
});
