import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MOVEMENT } from './useSheetSettings';

/** After this time a sheet that was told to close is taken away, wherever it is. */
const LONGEST_CLOSING = 2 * MOVEMENT.duration;

export interface SheetEnd {
  /** Whether the sheet belongs to nobody any more, which closes it. */
  isAbandoned: boolean;
  /** Whether the sheet lies below the edge of the screen. */
  isLowered: boolean;
  sendDown: () => void;
  onDismiss?: () => void;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** Closes a sheet for good. Whatever the sheet is doing, the end comes, and only once. */
export function useSheetEnd({ isAbandoned, isLowered, sendDown, onDismiss, onClosed }: SheetEnd) {
  const [isDismissed, setIsDismissed] = useState(false);
  const isClosing = isDismissed || isAbandoned;
  const mustClose = useRef(false);
  const hasMoved = useRef(false);
  const hasFinished = useRef(false);
  const shouldReopen = useRef(false);
  const afterClose = useRef<(() => unknown)[]>([]);

  const finish = () => {
    if (hasFinished.current) return;
    hasFinished.current = true;
    onDismiss?.();
    afterClose.current.forEach((callback) => callback());
    onClosed(shouldReopen.current);
  };
  const beginClosing = useEffectEvent(sendDown);
  const endClosing = useEffectEvent(finish);
  useEffect(() => {
    if (!isClosing) return undefined;
    mustClose.current = true;
    beginClosing();
    // The package says nothing about a movement that was stopped, or that was none.
    const timer = setTimeout(() => endClosing(), hasMoved.current && !isLowered ? LONGEST_CLOSING : 0);
    return () => clearTimeout(timer);
  }, [isClosing, isLowered]);

  return {
    isClosing,
    mustClose: () => mustClose.current,
    dismiss: (callback?: (wasOpen: boolean) => unknown) => {
      // Whoever closes the sheet after a long wait may find that its user was faster.
      if (hasFinished.current) return void callback?.(false);
      const wasOpen = !mustClose.current;
      if (callback) afterClose.current.push(() => callback(wasOpen));
      shouldReopen.current = false;
      mustClose.current = true;
      setIsDismissed(true);
    },
    reopen: () => {
      shouldReopen.current = true;
    },
    noteMovement: () => {
      hasMoved.current = true;
    },
    finish,
  };
}
