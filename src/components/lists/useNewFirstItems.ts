import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * A list holds what is on screen in its place when items come in above. Whoever is at its top wants to see those.
 * Returns what has to hear of each movement of the list.
 */
export function useNewFirstItems<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  items: readonly Item[] | null | undefined,
) {
  const isAtTop = useRef(true);
  useEffect(() => {
    if (items && isAtTop.current) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [list, items]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isAtTop.current = nativeEvent.contentOffset.y <= 0;
  };
}
