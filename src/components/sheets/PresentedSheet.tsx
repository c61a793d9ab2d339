import { holdBackButton } from '@/platform/back-button/hold';
import { watchEscapeKey } from '@/platform/escape-key';
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { BottomModalContext } from './BottomModalContext';
import { RegularBottomModal } from './RegularBottomModal';
import { ScrollableBottomModal } from './ScrollableBottomModal';
import type { BottomModalHandle, SheetProps } from './types';
import { useSheetSettings } from './useSheetSettings';
import { WithDelayedRenderBottomModal } from './WithDelayedRenderBottomModal';

interface PresentedSheetProps extends SheetProps {
  ref: Ref<BottomModalHandle>;
  /** Like that of no other sheet. */
  name: string;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** One opening of a sheet: it rises when it is mounted and is of no use once it has closed. */
export function PresentedSheet({
  ref,
  name,
  blocked = false,
  scrollable = false,
  shouldDelayRender = false,
  StickyHeaderComponent,
  backdropOpacity = 0.5,
  withPadding = true,
  onDismiss,
  onClosed,
  onChange,
  children,
  ...platformProps
}: PresentedSheetProps) {
  const settings = { ...useSheetSettings({ blocked, backdropOpacity }), ...platformProps };
  const platformSheet = useRef<BottomSheetModal>(null);
  const [snapIndex, setSnapIndex] = useState<number>();
  const [isClosing, setIsClosing] = useState(false);
  const shouldReopen = useRef(false);
  const afterClose = useRef<(() => unknown) | undefined>(undefined);
  const hasRisen = snapIndex !== undefined;
  const isLowered = snapIndex === -1;

  const dismiss = (callback?: () => unknown) => {
    if (callback) afterClose.current = callback;
    shouldReopen.current = false;
    setIsClosing(true);
  };

  useImperativeHandle(ref, () => ({
    ...(platformSheet.current as BottomSheetModal),
    present: () => {
      if (isClosing) shouldReopen.current = true;
      else platformSheet.current?.present();
    },
    dismiss: () => dismiss(),
  }));

  useEffect(() => platformSheet.current?.present(), []);
  useEffect(() => {
    // The platform loses sheets that are closed while they rise.
    if (isClosing && hasRisen) platformSheet.current?.dismiss();
  }, [isClosing, hasRisen]);

  useEffect(() => (blocked && !isClosing ? holdBackButton() : undefined), [blocked, isClosing]);
  const handleEscapeKey = useEffectEvent(() => {
    // Some sheets are part of their screen: fingers cannot close them either.
    if (settings.enablePanDownToClose) dismiss();
  });
  useEffect(() => (isLowered ? undefined : watchEscapeKey(() => handleEscapeKey())), [isLowered]);

  const layoutProps = {
    ref: platformSheet,
    name,
    ...settings,
    onChange: (...[index, ...change]: Parameters<NonNullable<typeof onChange>>) => {
      setSnapIndex(index);
      onChange?.(index, ...change);
    },
    onDismiss: () => {
      onDismiss?.();
      afterClose.current?.();
      afterClose.current = undefined;
      onClosed(shouldReopen.current);
    },
    contentProps: { isLowered, coversScreen: settings.backdropComponent !== undefined, withPadding },
    children: <BottomModalContext value={{ dismiss }}>{children}</BottomModalContext>,
  };

  if (scrollable) {
    return <ScrollableBottomModal {...layoutProps} StickyHeaderComponent={StickyHeaderComponent} />;
  }
  return shouldDelayRender ? (
    <WithDelayedRenderBottomModal {...layoutProps} />
  ) : (
    <RegularBottomModal {...layoutProps} />
  );
}
