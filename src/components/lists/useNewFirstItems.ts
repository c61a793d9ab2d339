import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In milliseconds; items that come in meanwhile are followed as well. */
const TIME_OF_RETURN = 1000;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * A list holds what is on screen in its place when items come in above. Whoever is at its top wants to see those; whoever
 * reads further down keeps the place. Returns what has to hear of each movement of the list, and of the finger that begins
 * one.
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
      // The list may place its rows, and hold what was on screen, after it has returned.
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
