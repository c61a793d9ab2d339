import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { PresentedSheet, type PresentedSheetProps } from './PresentedSheet';
import { useScreenContexts } from '../screenContexts';
import { useStack } from '../sheetContexts';

/*
 * The life of a sheet:
 * 1. `BottomModal` renders nothing until code calls `present` on its handle, then a `HostedSheet`.
 * 2. `HostedSheet` gives a `PresentedSheet` to the `SheetHost`, which renders it over the screens, inside the contexts
 *    of the screen that it belongs to.
 * 3. `PresentedSheet` rises when it mounts. `live` decides what each press, drag and report of the sheet package makes
 *    of the sheet; effects then carry out its orders and call back.
 * 4. The sheet stays open while its screen exists, even if the component that opened it unmounts.
 * 5. `dismiss`, a swipe down, the backdrop, the back button or Escape closes it. A timer ends the closing if the sheet
 *    package reports nothing.
 * 6. Then `onDismiss` and the callbacks given to `dismiss` run, and the sheet unmounts.
 */

interface HostedSheetProps extends Omit<PresentedSheetProps, 'hasOwnerUnmounted'> {
  /** The name of the sheet, unique among all open sheets. */
  name: string;
}

/**
 * Renders a sheet over the screens, inside the contexts of its own screen. When the component that opened the sheet
 * unmounts, the sheet stays open with its last properties.
 */
export function HostedSheet({ name, onClosed, ...props }: HostedSheetProps) {
  const { show } = useStack();
  const withScreenContexts = useScreenContexts();
  const hasClosed = useRef(false);

  const showSheet = useEffectEvent((hasOwnerUnmounted: boolean) => {
    if (hasClosed.current) return;
    const handleClosed = (shouldReopen: boolean) => {
      hasClosed.current = true;
      show(name, null);
      onClosed(shouldReopen);
    };
    const state = { hasOwnerUnmounted, onClosed: handleClosed };
    show(name, withScreenContexts(<PresentedSheet {...props} {...state} />));
  });
  // A layout effect, because `useEffect` would show the sheet a frame later.
  useLayoutEffect(() => showSheet(false));
  useLayoutEffect(() => () => showSheet(true), []);

  return null;
}
