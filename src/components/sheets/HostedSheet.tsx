import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { PresentedSheet, type PresentedSheetProps } from './PresentedSheet';
import { useScreenContexts } from './screenContexts';
import { useStack } from './SheetHost';

interface HostedSheetProps extends Omit<PresentedSheetProps, 'isAbandoned' | 'isHidden'> {
  /** Like that of no other sheet. */
  name: string;
}

/** Draws a sheet over the screens, where it still knows its owner's; when its owner goes, the sheet closes. */
export function HostedSheet({ name, onClosed, ...props }: HostedSheetProps) {
  const { show, screenKey } = useStack();
  const withScreenContexts = useScreenContexts();
  const isScreenShown = useIsFocused();
  // It would lie over the screen that its own has opened. A host within the screen goes with it.
  const isHidden = !isScreenShown && use(NavigationRouteContext)?.key !== screenKey;
  const hasClosed = useRef(false);

  const showSheet = useEffectEvent((isAbandoned: boolean) => {
    if (hasClosed.current) return;
    const handleClosed = (shouldReopen: boolean) => {
      hasClosed.current = true;
      show(name, null);
      onClosed(shouldReopen);
    };
    const state = { isAbandoned, isHidden, onClosed: handleClosed };
    show(name, withScreenContexts(<PresentedSheet {...props} {...state} />));
  });
  // Before the next picture: each one counts between the press and its sheet.
  useLayoutEffect(() => showSheet(false));
  useLayoutEffect(() => () => showSheet(true), []);

  return null;
}
