import { EmptyScreen } from '@/testing/EmptyScreen';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { holdScreensDuring } from '@/platform/stack/hold';
import * as system from '@/platform/system';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { addNotificationResponseReceivedListener, getLastNotificationResponse } from 'expo-notifications';
import { Linking } from 'react-native';
import { getOpeningRules, getScreenId } from '../connected/openingRules';
import type { ConnectedStackRoutes, CurrentUserProfileRoutes, RootRoutes, TabRoutes } from '../routes';
import { getLinking } from './getLinking';

jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  ROOT_URL: 'https://velmaro.test',
}));

const Root = createStackNavigator<RootRoutes>();
const Stack = createStackNavigator<ConnectedStackRoutes>();
const Tab = createBottomTabNavigator<TabRoutes>();
const Account = createStackNavigator<CurrentUserProfileRoutes>();

const AccountScreens = () => (
  <Account.Navigator>
    <Account.Screen name="CurrentUserProfile" component={EmptyScreen} />
    <Account.Screen name="Infos" component={EmptyScreen} />
  </Account.Navigator>
);
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="RidesSearch" component={EmptyScreen} />
    <Tab.Screen name="UserRelatedRides" component={EmptyScreen} />
    <Tab.Screen name="CurrentUserProfileStack" component={AccountScreens} />
  </Tab.Navigator>
);
const SignedIn = () => (
  <Stack.Navigator openingRules={getOpeningRules(['RideItinerary'])}>
    <Stack.Screen name="ConnectedBottomTab" component={Tabs} />
    <Stack.Screen name="PublicUserProfile" component={EmptyScreen} />
    <Stack.Screen name="Ride" component={EmptyScreen} />
    <Stack.Screen name="RideItinerary" component={EmptyScreen} />
    <Stack.Screen name="EditRideStack" component={EmptyScreen} getId={getScreenId('EditRideStack')} />
  </Stack.Navigator>
);

const navigation = createNavigationContainerRef<RootRoutes>();

/** The names of the open screens from bottom to top, with that of the selected tab in place of the tabs. */
const openScreens = () =>
  navigation
    .getRootState()
    ?.routes[0]?.state?.routes.map(({ name, params, state }) =>
      state ? state.routes[state.index ?? 0]?.name : [name, ...Object.values(params ?? {})].join(' '),
    );

/** What the system reports when the user presses a notification. */
const tapOn = (data: object) =>
  ({ notification: { request: { identifier: JSON.stringify(data), content: { data } } } }) as never;

/** Starts the app by a press on a notification. Returns functions that open a link and press another notification. */
async function startWith(data: object) {
  jest.mocked(getLastNotificationResponse).mockReturnValue(tapOn(data));
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  const listen = jest.spyOn(Linking, 'addEventListener');
  render(
    <NavigationContainer ref={navigation} linking={getLinking({ isTablet: false, role: 'customer' })}>
      <Root.Navigator>
        <Root.Screen name="ConnectedStack" component={SignedIn} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(navigation.isReady()).toBe(true));
  return {
    openLink: (url: string) => act(async () => listen.mock.lastCall?.[1]({ url } as never)),
    tap: (tapped: object) =>
      act(async () => jest.mocked(addNotificationResponseReceivedListener).mock.lastCall?.[0](tapOn(tapped))),
  };
}

test('links and notifications open their screens over the tabs, and unknown links open nothing', async () => {
  const { openLink, tap } = await startWith({ url: 'velmaro://ride/canape-12' });
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 12']);

  await openLink('https://velmaro.test.example/ride/1');
  await openLink('https://velmaro.test/my-account/my-holidays');
  // This user does not have the tab for publishing.
  await openLink('velmaro://publish-regular-ride');
  await tap({ text: 'Bonjour' });
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 12']);

  await tap({ url: 'https://velmaro.test/ride-public/velo-7' });
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 7']);
  await openLink('https://velmaro.test/my-account/my-rides/all');
  expect(openScreens()).toEqual(['UserRelatedRides']);
});

test('a notification opens its screen once, although the system reports it at the next starts too', async () => {
  for (const screens of [['RidesSearch', 'Ride 5'], ['RidesSearch']]) {
    await startWith({ url: 'velmaro://ride/5' });
    expect(openScreens()).toEqual(screens);
    screen.unmount();
  }
  const { tap } = await startWith({});
  await tap({ url: 'velmaro://ride/6' });
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 6']);
  screen.unmount();
  await startWith({ url: 'velmaro://ride/6' });
  expect(openScreens()).toEqual(['RidesSearch']);
});

test('a link opens its screen over a wizard, which stays open', async () => {
  const { openLink } = await startWith({ url: 'velmaro://ride/1' });
  const edit = (rideId: number) => {
    const params = { screen: 'EditRideStack', params: { rideId } } as const;
    return act(async () => navigation.navigate('ConnectedStack', params as never));
  };
  await edit(1);
  await openLink('velmaro://ride/2');
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 1', 'EditRideStack 1', 'Ride 2']);
  await edit(2);
  expect(openScreens()?.slice(2)).toEqual(['EditRideStack 1', 'Ride 2', 'EditRideStack 2']);
  await edit(1);
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 1', 'EditRideStack 1']);
});

test('a link that arrives during an action that holds the screens opens after the action', async () => {
  const { openLink } = await startWith({});
  let end = () => {};
  const action = holdScreensDuring(() => new Promise<void>((resolve) => (end = resolve)));
  await openLink('velmaro://ride/1');
  expect(openScreens()).toEqual(['RidesSearch']);
  await act(async () => {
    end();
    await action;
  });
  expect(openScreens()).toEqual(['RidesSearch', 'Ride 1']);
});

test.each([
  ['ios', ['RidesSearch', 'Ride 1', 'PublicUserProfile 2']],
  ['android', ['RidesSearch', 'Ride 1', 'RideItinerary 1', 'PublicUserProfile 2']],
] as const)(
  'opening a screen from a modal one closes the modal one on iOS and covers it on Android: %s',
  async (operatingSystem, screens) => {
    jest.replaceProperty(system, 'operatingSystem', operatingSystem);
    const { openLink } = await startWith({});
    await openLink('velmaro://ride/1');
    const open = (screen: 'RideItinerary' | 'PublicUserProfile', params: object) =>
      act(async () => navigation.navigate('ConnectedStack', { screen, params } as never));
    await open('RideItinerary', { rideId: 1 });
    expect(openScreens()).toEqual(['RidesSearch', 'Ride 1', 'RideItinerary 1']);
    await open('PublicUserProfile', { userId: 2 });
    expect(openScreens()).toEqual(screens);
  },
);

test('`navigate` returns to a screen that is open, `push` opens another one', async () => {
  await startWith({});
  const go = (action: Parameters<typeof navigation.dispatch>[0]) =>
    act(async () => navigation.dispatch(action));
  const profile = (userId: number) => StackActions.push('PublicUserProfile', { userId });

  await go(profile(1));
  await go(profile(2));
  await go(StackActions.push('Ride', { rideId: 3 }));
  expect(openScreens()).toEqual(['RidesSearch', 'PublicUserProfile 1', 'PublicUserProfile 2', 'Ride 3']);

  await go({ type: 'NAVIGATE', payload: { name: 'PublicUserProfile', params: { userId: 4 } } });
  expect(openScreens()).toEqual(['RidesSearch', 'PublicUserProfile 1', 'PublicUserProfile 4']);
  await go(StackActions.replace('ConnectedBottomTab', { screen: 'UserRelatedRides' }));
  expect(openScreens()).toEqual(['UserRelatedRides']);
});

test('a screen in another tab opens over the first screen of that tab', async () => {
  await startWith({ url: 'velmaro://ride/canape-12' });
  const params = { screen: 'Infos', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedStack', {
      screen: 'ConnectedBottomTab',
      params: { screen: 'CurrentUserProfileStack', params },
    }),
  );
  expect(openScreens()).toEqual(['CurrentUserProfileStack']);
  expect(navigation.getCurrentRoute()?.name).toBe('Infos');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('CurrentUserProfile');
});
