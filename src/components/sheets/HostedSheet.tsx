import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { PresentedSheet, type PresentedSheetProps } from './PresentedSheet';
import { useScreenContexts } from './screenContexts';
import { useStack } from './sheetContexts';

interface HostedSheetProps extends Omit<PresentedSheetProps, 'isLeftAlone'> {
  /** Like that of no other sheet. */
  name: string;
}

/** Draws a sheet over the screens, where it still knows its owner's, and stays as it was when its owner goes. */
export function HostedSheet({ name, onClosed, ...props }: HostedSheetProps) {
  const { show } = useStack();
  const withScreenContexts = useScreenContexts();
  const hasClosed = useRef(false);

  const showSheet = useEffectEvent((isLeftAlone: boolean) => {
    if (hasClosed.current) return;
    const handleClosed = (shouldReopen: boolean) => {
      hasClosed.current = true;
      show(name, null);
      onClosed(shouldReopen);
    };
    const state = { isLeftAlone, onClosed: handleClosed };
    show(name, withScreenContexts(<PresentedSheet {...props} {...state} />));
  });
  // Before the next picture: each one counts between the press and its sheet.
  useLayoutEffect(() => showSheet(false));
  useLayoutEffect(() => () => showSheet(true), []);

  return null;
}
