import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MOVEMENT } from './useSheetSettings';

/** A closing sheet unmounts after this time at the latest, in milliseconds. */
const LONGEST_CLOSING = 2 * MOVEMENT.duration;

export interface SheetEnd {
  /**
   * Whether the sheet must close, because the component that opened it has unmounted and the sheet cannot stay open
   * alone.
   */
  isAbandoned: boolean;
  /** Whether the sheet lies below the edge of the screen. */
  isLowered: boolean;
  sendDown: () => void;
  onDismiss?: () => void;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** Closes a sheet and runs its callbacks exactly once, whatever the sheet is doing at that moment. */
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
    // The sheet package does not report the end of a movement that was interrupted or not necessary: finish after a
    // while.
    const timer = setTimeout(() => endClosing(), hasMoved.current && !isLowered ? LONGEST_CLOSING : 0);
    return () => clearTimeout(timer);
  }, [isClosing, isLowered]);

  return {
    isClosing,
    mustClose: () => mustClose.current,
    dismiss: (callback?: (wasOpen: boolean) => unknown) => {
      // Only call back if the user has closed the sheet already, for example while a request was running.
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
