import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { GoToPublishRideScreenButton } from '@/components/navigation/GoToPublishRideScreenButton';
import { GoToSearchButton } from '@/components/navigation/GoToSearchButton';
import { EmptyScreen } from '@/testing/EmptyScreen';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ConnectedStackRoutes, TabRoutes } from '../routes';
import { getOpeningRules } from './openingRules';

jest.mock('@/components/theme/useIsTablet', () => ({ useIsTablet: jest.fn() }));

const Stack = createStackNavigator<ConnectedStackRoutes>();
const Tab = createBottomTabNavigator<TabRoutes>();
const navigation = createNavigationContainerRef<ConnectedStackRoutes>();

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="UserRelatedRides" component={EmptyScreen} />
    <Tab.Screen name="RidesSearch" component={EmptyScreen} />
    <Tab.Screen name="PublishRegularRideStack" component={EmptyScreen} />
    <Tab.Screen name="CombinedConversations" component={EmptyScreen} />
  </Tab.Navigator>
);

/** Presses the button on the welcome screen, which covers the tabs. Returns the screen that opens. */
function press(button: ReactElement<{ children?: unknown }>) {
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [{ name: 'ConnectedBottomTab' }, { name: 'Welcome' }] }}
    >
      <Stack.Navigator openingRules={getOpeningRules([])}>
        <Stack.Screen name="ConnectedBottomTab" component={Tabs} />
        <Stack.Screen name="Welcome">{() => button}</Stack.Screen>
        <Stack.Screen name="Conversation" component={EmptyScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: String(button.props.children) }));
  const { name, params } = navigation.getCurrentRoute() ?? {};
  return { name, params, canGoBack: (navigation.getRootState()?.routes.length ?? 0) > 1 };
}

const conversation = { rideId: 1, conversationId: 2 };

test.each([
  ['phone', { name: 'Conversation', params: conversation, canGoBack: true }],
  ['tablet', { name: 'CombinedConversations', params: conversation, canGoBack: false }],
])('a conversation opens over the tabs on phones and in its tab on tablets: %s', (device, target) => {
  jest.mocked(useIsTablet).mockReturnValue(device === 'tablet');
  expect(press(<GoToConversationButton {...conversation}>Discuter</GoToConversationButton>)).toEqual(target);
});

test('from publishing and the search, there is no way back to the welcome screen', () => {
  expect(
    press(<GoToPublishRideScreenButton navigationAction="replace">Publier</GoToPublishRideScreenButton>),
  ).toEqual({
    name: 'PublishRegularRideStack',
    params: { rideType: 'regular', fromScreen: 'Welcome' },
    canGoBack: false,
  });

  const params = { isListDisplayed: true };
  expect(
    press(
      <GoToSearchButton navigationAction="replace" params={params}>
        Chercher
      </GoToSearchButton>,
    ),
  ).toEqual({ name: 'RidesSearch', params, canGoBack: false });
});

test('a ride opened after publishing keeps its way back when its user returns from a conversation', () => {
  const ride = { name: 'Ride', params: { rideId: 1, fromPublishRide: true } } as const;
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: [ride, { name: 'Conversation', params: conversation }] }}
    >
      <Stack.Navigator openingRules={getOpeningRules([])}>
        <Stack.Screen name="Ride" component={EmptyScreen} />
        <Stack.Screen name="Conversation" component={EmptyScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Ride', { rideId: 1 }));
  expect(navigation.getRootState()?.routes).toMatchObject([ride]);
});
