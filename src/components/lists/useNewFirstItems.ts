import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * How long the list may take to scroll to its top, in milliseconds. It also scrolls to items that arrive during this
 * time.
 */
const TIME_OF_RETURN = 1000;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Scrolls a list to new first items if the user is at its top. The list itself keeps the visible rows in place, which
 * is right only further down. Call `followTop` at each scroll event, and `endReturn` when the user begins to drag the
 * list.
 */
export function useNewFirstItems<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  firstKey: string | undefined,
) {
  const isAtTop = useRef(true);
  const lastOffset = useRef(0);
  const returnsUntil = useRef(0);
  const lastFirstKey = useRef(firstKey);
  useEffect(() => {
    const isFirstLoad = lastFirstKey.current === undefined;
    lastFirstKey.current = firstKey;
    if (isFirstLoad || !isAtTop.current) return;
    returnsUntil.current = Date.now() + TIME_OF_RETURN;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [list, firstKey]);

  return {
    followTop: ({ nativeEvent }: ScrollEvent) => {
      const { y } = nativeEvent.contentOffset;
      const isReturning = Date.now() < returnsUntil.current;
      // After scrolling to the top, the list may still restore the offset of the old rows: scroll again.
      if (isReturning && y > Math.max(0, lastOffset.current)) {
        list.current?.scrollToOffset({ offset: 0, animated: false });
      }
      lastOffset.current = y;
      isAtTop.current = y <= 0 || isReturning;
    },
    endReturn: () => {
      returnsUntil.current = 0;
    },
  };
}
