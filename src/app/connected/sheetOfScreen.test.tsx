import { Button } from '@/components/buttons/Button';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { EmptyScreen } from '@/testing/EmptyScreen';
import { busyPhone } from '@/testing/movements';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { OverlayHosts, SheetHost } from '@/components/sheets/SheetHost';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef, useRef } from 'react';
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import type { ConnectedStackRoutes, RouteOf } from '../routes';

const Stack = createStackNavigator<ConnectedStackRoutes>();
const navigation = createNavigationContainerRef<ConnectedStackRoutes>();

function RidePage() {
  const sheet = useRef<BottomModalHandle>(null);
  const form = useForm({ defaultValues: { note: 'Deux étages' } });
  return (
    <FormProvider {...form}>
      <Button onPress={() => sheet.current?.present()}>Ouvrir</Button>
      <BottomModal ref={sheet}>
        <RideSheet />
      </BottomModal>
    </FormProvider>
  );
}

function RideSheet() {
  const { rideId } = useRoute<RouteOf<'Ride'>>().params;
  return (
    <>
      <Text>{useWatch({ name: 'note' })}</Text>
      <GoToConversationButton rideId={rideId} conversationId={2}>
        Discuter
      </GoToConversationButton>
    </>
  );
}

function RideActions() {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button onPress={() => sheet.current?.present()}>Ouvrir</Button>
      <SimpleBottomModal ref={sheet} name="actions" title="Actions" />
    </>
  );
}

const RidePageWithHost = () => (
  <SheetHost>
    <RidePage />
  </SheetHost>
);

test.each([
  ['over all screens', RidePage],
  ['within the page', RidePageWithHost],
])(
  "a sheet %s can read the page's route and form, and the screen that it opens covers it",
  async (_, Page) => {
    render(
      <NavigationContainer ref={navigation}>
        <OverlayHosts>
          <Stack.Navigator>
            <Stack.Screen name="Ride" component={Page} initialParams={{ rideId: 7 }} />
            <Stack.Screen name="Conversation" component={EmptyScreen} />
          </Stack.Navigator>
        </OverlayHosts>
      </NavigationContainer>,
    );
    fireEvent.press(screen.getByRole('button', { name: 'Ouvrir' }));
    expect(screen.getByText('Deux étages')).toBeTruthy();
    fireEvent.press(screen.getByRole('button', { name: 'Discuter' }));
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'Conversation',
      params: { rideId: 7, conversationId: 2 },
    });

    const pressBack = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
    await pressBack();
    expect(navigation.getCurrentRoute()?.name).toBe('Ride');
    expect(screen.getByText('Deux étages')).toBeTruthy();
    await pressBack();
    await waitFor(() => expect(screen.queryByText('Deux étages')).toBeNull());
  },
);

test('screen readers go to the title of an open sheet, and back to the button that opened the sheet', async () => {
  const speak = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  render(
    <NavigationContainer>
      <OverlayHosts>
        <RideActions />
      </OverlayHosts>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Ouvrir' }));
  await waitFor(() => expect(speak).toHaveBeenCalledTimes(1));
  expect(speak.mock.lastCall).toMatchObject([{ props: { children: 'Actions' } }, 'focus']);
  fireEvent(screen.getByText('Actions'), 'accessibilityEscape');
  await waitFor(() => expect(speak).toHaveBeenCalledTimes(2));
  expect(speak.mock.lastCall).toEqual([screen.getByRole('button', { name: 'Ouvrir' }), 'focus']);
});

test('a sheet opens although the phone was busy when it mounted', async () => {
  busyPhone.isBusy = true;
  const sheet = createRef<BottomModalHandle>();
  const onChange = jest.fn();
  render(
    <NavigationContainer>
      <OverlayHosts>
        <BottomModal ref={sheet} onChange={onChange} />
      </OverlayHosts>
    </NavigationContainer>,
  );
  act(() => sheet.current?.present());
  await waitFor(() => expect(onChange).toHaveBeenCalledWith(0));
  busyPhone.isBusy = false;
});
