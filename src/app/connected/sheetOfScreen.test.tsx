import { Button } from '@/components/buttons/Button';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { EmptyScreen } from '@/app/testing';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import type { BottomModalHandle } from '@/components/sheets/types';
import { createStackNavigator } from '@/platform/stack';
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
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

test("a sheet of a ride's page has the page's ride and form, and opens other screens", () => {
  render(
    <NavigationContainer ref={navigation}>
      <OverlayHosts>
        <Stack.Navigator>
          <Stack.Screen name="Ride" component={RidePage} initialParams={{ rideId: 7 }} />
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
});
