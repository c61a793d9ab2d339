import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import * as picker from 'expo-image-picker';
import type { ReactNode } from 'react';
import { Toast } from '../toast/Toast';
import { useAwaitedPictures } from './useAwaitedPictures';
import { usePicker } from './usePicker';

const PICTURE = { uri: 'sofa.jpeg', width: 1, height: 1 };
const DRAFT = { rideType: 'regular', step: 'package' };

/** Renders the photo field of an object. `pick` opens a picker for this field, `pickPaper` for another one. */
function openPage(params: object, take = jest.fn()) {
  const page = renderHook(
    () => {
      const awaitPictures = useAwaitedPictures('objects.0.images', take);
      return { pick: usePicker(awaitPictures), pickPaper: usePicker() };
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
  'a photo that Android returns after a restart of the app is added to %s',
  async (_, params, picks, count) => {
    const getResult = jest.spyOn(picker, 'getPendingResultAsync');
    getResult.mockResolvedValue({ canceled: false, assets: [PICTURE] });
    const { result, unmount } = openPage(DRAFT);
    for (const pick of picks) await act(() => result.current[pick](async () => {}));
    unmount();

    const { take } = openPage(params);
    await act(async () => {});
    await waitFor(() => expect(take).toHaveBeenCalledTimes(count));
  },
);
