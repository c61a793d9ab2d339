import type BottomSheet from '@gorhom/bottom-sheet';
import { type RefObject, useRef } from 'react';
import { Keyboard } from 'react-native';

/** The height of a sheet that lies below the edge of the screen. */
export const CLOSED = -1;

interface Order {
  isUp: boolean;
  /** The height, if the order named one. */
  index?: number;
  carryOut: () => void;
}

/**
 * Sends a sheet up and down, and remembers the last order, from code or from a finger: a sheet whose heights change on
 * its way may arrive at another one, or take it for the closed one, and has to be told again.
 */
export function useSheetOrders(sheet: RefObject<BottomSheet | null>, firstIndex: number) {
  const rise = () => sheet.current?.snapToIndex(firstIndex);
  const order = useRef<Order>({ isUp: true, carryOut: rise });
  const give = (next: Order) => {
    order.current = next;
    next.carryOut();
  };

  return {
    isUp: () => order.current.isUp,
    rise: () => {
      if (!order.current.isUp) give({ isUp: true, carryOut: rise });
    },
    lower: () => give({ isUp: false, carryOut: () => sheet.current?.close() }),
    snapToIndex: (index: number) =>
      give({ isUp: true, index, carryOut: () => sheet.current?.snapToIndex(index) }),
    expand: (index: number | undefined) =>
      give({ isUp: true, index, carryOut: () => sheet.current?.expand() }),
    collapse: () => give({ isUp: true, index: 0, carryOut: () => sheet.current?.collapse() }),
    /** The finger itself has sent the sheet there. */
    followFinger: (index: number) => {
      order.current = { isUp: true, carryOut: () => sheet.current?.snapToIndex(index) };
    },
    repeat: () => order.current.carryOut(),
    isCarriedOutAt: (index: number) => {
      const { isUp, index: orderedIndex = index } = order.current;
      if (!isUp || index === CLOSED) return !isUp && index === CLOSED;
      // Above the keyboard a sheet goes where there is room.
      return index === orderedIndex || Keyboard.isVisible();
    },
  };
}
