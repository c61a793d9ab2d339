import type { FlashListRef } from '@shopify/flash-list';
import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useNewFirstItems } from './useNewFirstItems';

function openList() {
  const scrollToOffset = jest.fn();
  const list = { current: { scrollToOffset } as unknown as FlashListRef<object> };
  const { result, rerender } = renderHook((firstKey?: string) => useNewFirstItems(list, firstKey), {});
  const scrollTo = (y: number) =>
    result.current.followTop({
      nativeEvent: { contentOffset: { y } },
    } as NativeSyntheticEvent<NativeScrollEvent>);
  return {
    scrollToOffset,
    show: (firstKey: string) => rerender(firstKey),
    /** Within the time in which a list may still be on its way back. */
    dragTo: (y: number) => {
      result.current.endReturn();
      scrollTo(y);
    },
    scrollTo,
  };
}

test('whoever is at the top of a list sees what comes in there, also while it still returns', () => {
  const { show, scrollTo, scrollToOffset } = openList();
  show('one');
  expect(scrollToOffset).not.toHaveBeenCalled();
  show('two');
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  // The list holds what was on screen, which is one row further down now.
  scrollTo(200);
  expect(scrollToOffset).toHaveBeenCalledTimes(2);
  scrollTo(100);
  show('three');
  expect(scrollToOffset).toHaveBeenCalledTimes(3);
});

test('whoever reads further down keeps the place, however soon after new items they have gone there', () => {
  const { show, dragTo, scrollToOffset } = openList();
  show('one');
  show('two');
  scrollToOffset.mockClear();
  dragTo(600);
  show('two');
  show('three');
  expect(scrollToOffset).not.toHaveBeenCalled();
});
