import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import { Toast } from '@/components/toast/Toast';
import type { PickedImage } from '@/platform/picked-images';
import { deviceFiles as mockFiles } from '@/testing/deviceFiles';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as picker from 'expo-image-picker';
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form';
import { ControlledImagesPicker } from './ControlledImagesPicker';

jest.mock('expo-file-system', () => require('@/testing/deviceFiles'));

const Stack = createStackNavigator();

/** The width and the size of the small copy, by the original photo's name. */
const mockCopies: Record<string, { width: number; size: number }> = {
  front: { width: 4284, size: 900_000 },
  back: { width: 2000, size: 500_000 },
  blank: { width: 300, size: 20_000 },
};
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: (uri: string) => {
      const name = uri.split('/').pop()!;
      const { size, width: originalWidth } = mockCopies[name]!;
      let width = originalWidth;
      return {
        resize: (newSize: { width: number }) => ({ width } = newSize),
        release: () => {},
        renderAsync: async () => ({
          width,
          height: 1,
          release: () => {},
          saveAsync: async () => {
            // Copying a large photo takes longer.
            await new Promise((resolve) => setTimeout(resolve, originalWidth / 100));
            const copy = `file:///cache/ImageManipulator/${name}.jpg`;
            mockFiles.set(copy, { size });
            return { uri: copy, width, height: 1 };
          },
        }),
      };
    },
  },
}));

test('photos keep the order of their choice, and the size limits apply to the small copies that are sent', async () => {
  const assets = Object.keys(mockCopies).map((name) => ({
    uri: `file:///cache/ImagePicker/${name}`,
    width: 1,
    height: 1,
  }));
  // An iPhone's camera writes some 10 MB at full quality.
  for (const { uri } of assets) mockFiles.set(uri, { size: 10_000_000 });
  const pick = jest.spyOn(picker, 'launchImageLibraryAsync').mockResolvedValue({ canceled: false, assets });

  let form!: UseFormReturn<{ pictures: PickedImage[] }>;
  function Page() {
    form = useForm<{ pictures: PickedImage[] }>();
    return (
      <FormProvider {...form}>
        <ControlledImagesPicker<{ pictures: PickedImage[] }>
          controllerName="pictures"
          minSize={32_000}
          maxSize={7_000_000}
        />
      </FormProvider>
    );
  }
  render(
    <NavigationContainer>
      <Toast>
        <OverlayHosts>
          <Stack.Navigator>
            <Stack.Screen name="Page" component={Page} />
          </Stack.Navigator>
        </OverlayHosts>
      </Toast>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('Ajouter une photo'));
  await act(async () => void fireEvent.press(screen.getByText('Choisir depuis ma galerie')));

  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent(/trop petit/));
  expect(pick).toHaveBeenCalledWith(expect.objectContaining({ orderedSelection: true }));
  expect(form.getValues('pictures')).toMatchObject([
    { uri: 'file:///cache/ImageManipulator/front.jpg', width: 2048 },
    { uri: 'file:///cache/ImageManipulator/back.jpg', width: 2000 },
  ]);
});
