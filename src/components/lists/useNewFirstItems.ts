import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In milliseconds; items that come in meanwhile are followed as well. */
const TIME_OF_RETURN = 500;

/**
 * A list holds what is on screen in its place when items come in above. Whoever is at its top wants to see those.
 * Returns what has to hear of each movement of the list.
 */
export function useNewFirstItems<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  items: readonly Item[] | null | undefined,
) {
  const isAtTop = useRef(true);
  const returnsUntil = useRef(0);
  useEffect(() => {
    if (!items || !isAtTop.current) return;
    returnsUntil.current = Date.now() + TIME_OF_RETURN;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [list, items]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isAtTop.current = nativeEvent.contentOffset.y <= 0 || Date.now() < returnsUntil.current;
  };
}
