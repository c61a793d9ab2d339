import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { deviceFiles } from '@/testing/deviceFiles';
import { Toast } from '../toast/Toast';
import { dropOldPickedFiles, useAwaitedPictures } from './useAwaitedPictures';
import { usePicker } from './usePicker';

jest.mock('expo-file-system', () => require('@/testing/deviceFiles'));

const PHOTO = 'file:///cache/ImagePicker/sofa.jpeg';
/** What a picker returns when Android ends the app in the meantime. */
const NEVER = new Promise<void>(() => {});
const DRAFT = { rideType: 'regular', step: 'package' };

/** Renders the photo field of an object. `pick` opens a picker for this field, `pickPaper` for another one. */
function openPage(params: object, runPicker = () => NEVER) {
  const take = jest.fn();
  const page = renderHook(
    () => {
      const awaitPictures = useAwaitedPictures('objects.0.images', take);
      return { pick: usePicker(runPicker, awaitPictures).onPress, pickPaper: usePicker(runPicker).onPress };
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Toast>
          <NavigationRouteContext value={{ key: 'page', name: 'Page', params }}>
            {children}
          </NavigationRouteContext>
        </Toast>
      ),
    },
  );
  return { ...page, take };
}

test.each([
  ['the draft for which it was taken', DRAFT, ['pick'], 1],
  ['no draft of another kind', { ...DRAFT, rideType: 'prePaid' }, ['pick'], 0],
  ['no published ride', { rideId: 1002, step: 'package' }, ['pick'], 0],
  ['no ride when it shows an identity card', DRAFT, ['pick', 'pickPaper'], 0],
] as const)(
  'a photo taken while Android has ended the app is added to %s',
  async (_, params, picks, count) => {
    deviceFiles.set('file:///cache/ImagePicker/earlier.jpeg', { size: 1, modificationTime: Date.now() - 1 });
    const { result, unmount } = openPage(DRAFT);
    act(() => picks.forEach((pick) => void result.current[pick]()));
    deviceFiles.set(PHOTO, { size: 1, modificationTime: Date.now() + 5000 });
    unmount();
    dropOldPickedFiles();

    const { take } = openPage(params);
    await act(async () => {});
    await waitFor(() => expect(take).toHaveBeenCalledTimes(count));
    if (count > 0) expect(take).toHaveBeenCalledWith(expect.objectContaining({ uri: PHOTO }));
  },
);

test('a photo that the picker has returned is not added again', async () => {
  const takePhoto = async () => void deviceFiles.set(PHOTO, { size: 1, modificationTime: Date.now() });
  const { result, unmount } = openPage(DRAFT, takePhoto);
  await act(() => result.current.pick());
  unmount();
  const { take } = openPage(DRAFT);
  await act(async () => {});
  expect(take).not.toHaveBeenCalled();
  dropOldPickedFiles();
  expect(deviceFiles.size).toBe(0);
});
