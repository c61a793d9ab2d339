import { use, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { PresentedSheet, type PresentedSheetProps } from './PresentedSheet';
import { useScreenContexts } from './screenContexts';
import { StackContext } from './StackContext';

interface HostedSheetProps extends Omit<PresentedSheetProps, 'isAbandoned'> {
  /** Like that of no other sheet. */
  name: string;
}

/** Draws a sheet over the screens, where it still knows its owner's; when its owner goes, the sheet closes. */
export function HostedSheet({ name, onClosed, ...props }: HostedSheetProps) {
  const { show } = use(StackContext);
  const withScreenContexts = useScreenContexts();
  const hasClosed = useRef(false);

  const showSheet = useEffectEvent((isAbandoned: boolean) => {
    if (hasClosed.current) return;
    const handleClosed = (shouldReopen: boolean) => {
      hasClosed.current = true;
      show(name, null);
      onClosed(shouldReopen);
    };
    show(
      name,
      withScreenContexts(<PresentedSheet {...props} isAbandoned={isAbandoned} onClosed={handleClosed} />),
    );
  });
  // Before the next picture: each one counts between the press and its sheet.
  useLayoutEffect(() => showSheet(false));
  useLayoutEffect(() => () => showSheet(true), []);

  return null;
}
