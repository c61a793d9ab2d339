import type BottomSheet from '@gorhom/bottom-sheet';
import { type RefObject, useRef } from 'react';
import { Keyboard } from 'react-native';

/** The index of the height at which a sheet is below the edge of the screen. */
export const CLOSED = -1;

interface Order {
  isUp: boolean;
  /** The index of the height that was asked for, if any. */
  index?: number;
  carryOut: () => void;
}

/**
 * Moves a sheet up and down, and remembers the height that code or the user asked for last. If the possible heights
 * change during the movement, the sheet may stop at another one, and `repeat` sends it on.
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
    /** Remembers the height to which the user has dragged the sheet. */
    followFinger: (index: number) => {
      order.current = { isUp: true, carryOut: () => sheet.current?.snapToIndex(index) };
    },
    repeat: () => order.current.carryOut(),
    isCarriedOutAt: (index: number) => {
      const { isUp, index: orderedIndex = index } = order.current;
      if (!isUp || index === CLOSED) return !isUp && index === CLOSED;
      // An open keyboard may leave too little room for the height of the order: accept any height.
      return index === orderedIndex || Keyboard.isVisible();
    },
  };
}
