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
    /** Drags the list, which interrupts its scroll to the top. */
    dragTo: (y: number) => {
      result.current.endReturn();
      scrollTo(y);
    },
    scrollTo,
  };
}

test('a list at its top scrolls to each new first item, also while it is still scrolling there', () => {
  const { show, scrollTo, scrollToOffset } = openList();
  show('one');
  expect(scrollToOffset).not.toHaveBeenCalled();
  show('two');
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  // The list keeps the old rows in place, so the new row has moved its offset.
  scrollTo(200);
  expect(scrollToOffset).toHaveBeenCalledTimes(2);
  scrollTo(100);
  show('three');
  expect(scrollToOffset).toHaveBeenCalledTimes(3);
});

test('a list that the user has scrolled down does not move for new items, not even right after earlier ones', () => {
  const { show, dragTo, scrollToOffset } = openList();
  show('one');
  show('two');
  scrollToOffset.mockClear();
  dragTo(600);
  show('two');
  show('three');
  expect(scrollToOffset).not.toHaveBeenCalled();
});
