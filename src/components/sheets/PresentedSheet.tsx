import { holdBackButton } from '@/platform/back-button/hold';
import { watchEscapeKey } from '@/platform/escape-key';
import type BottomSheet from '@gorhom/bottom-sheet';
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { BottomModalContext } from './BottomModalContext';
import { IsCoveredContext } from './IsCoveredContext';
import { RegularBottomModal } from './RegularBottomModal';
import { ScrollableBottomModal } from './ScrollableBottomModal';
import type { BottomModalHandle, SheetProps } from './types';
import { useContainerLayout } from './useContainerLayout';
import { useSheetSettings } from './useSheetSettings';
import { useStackedLayer } from './useStackedLayer';
import { WithDelayedRenderBottomModal } from './WithDelayedRenderBottomModal';

export interface PresentedSheetProps extends SheetProps {
  ref: Ref<BottomModalHandle>;
  /** Whether whoever opened the sheet has gone, which closes it. */
  isAbandoned: boolean;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** One opening of a sheet: it rises when it is mounted and is of no use once it has closed. */
export function PresentedSheet({
  ref,
  isAbandoned,
  'aria-label': label,
  blocked = false,
  scrollable = false,
  shouldDelayRender = false,
  StickyHeaderComponent,
  backdropOpacity = 0.5,
  withPadding = true,
  enableDismissOnClose = true,
  onDismiss,
  onClosed,
  onChange,
  onClose,
  children,
  ...platformProps
}: PresentedSheetProps) {
  const settings = { ...useSheetSettings({ blocked, backdropOpacity }), ...platformProps };
  const containerLayoutState = useContainerLayout();
  const platformSheet = useRef<BottomSheet>(null);
  const [snapIndex, setSnapIndex] = useState<number>();
  const [isDismissed, setIsDismissed] = useState(false);
  const isClosing = isDismissed || isAbandoned;
  const hasFinished = useRef(false);
  const shouldReopen = useRef(false);
  const afterClose = useRef<(() => unknown) | undefined>(undefined);
  const hasRisen = snapIndex !== undefined;
  const isLowered = snapIndex === -1;

  const dismiss = (callback?: () => unknown) => {
    if (callback) afterClose.current = callback;
    shouldReopen.current = false;
    setIsDismissed(true);
  };

  const coversScreen = settings.backdropComponent !== undefined;
  const isCovered = useStackedLayer({ covers: coversScreen && !isLowered, close: () => dismiss() });

  useImperativeHandle(ref, () => ({
    ...(platformSheet.current as BottomSheet),
    present: () => {
      if (isClosing) shouldReopen.current = true;
      else if (isLowered) platformSheet.current?.snapToIndex(settings.index ?? 0);
    },
    dismiss: () => dismiss(),
  }));

  const finish = () => {
    if (hasFinished.current) return;
    hasFinished.current = true;
    onDismiss?.();
    afterClose.current?.();
    afterClose.current = undefined;
    onClosed(shouldReopen.current);
  };
  const close = useEffectEvent(() => {
    if (isLowered) finish();
    else platformSheet.current?.forceClose();
  });
  useEffect(() => {
    // The platform loses sheets that are closed while they rise.
    if (isClosing && hasRisen) close();
  }, [isClosing, hasRisen]);

  useEffect(() => (blocked && !isClosing ? holdBackButton() : undefined), [blocked, isClosing]);
  const handleEscapeKey = useEffectEvent(() => {
    // Some sheets are part of their screen: fingers cannot close them either.
    if (settings.enablePanDownToClose) dismiss();
  });
  useEffect(() => (isLowered ? undefined : watchEscapeKey(() => handleEscapeKey())), [isLowered]);

  const reports = {
    onChange: (...[index, ...change]: Parameters<NonNullable<typeof onChange>>) => {
      setSnapIndex(index);
      onChange?.(index, ...change);
    },
    onClose: () => {
      onClose?.();
      if (isClosing || enableDismissOnClose) finish();
    },
  };
  // The platform calls what it had when the movement began, and much may have been drawn since.
  const latestReports = useRef(reports);
  useLayoutEffect(() => {
    latestReports.current = reports;
  });

  const layoutProps = {
    ref: platformSheet,
    containerLayoutState,
    ...settings,
    onChange: (...change: Parameters<typeof reports.onChange>) => latestReports.current.onChange(...change),
    onClose: () => latestReports.current.onClose(),
    contentProps: { 'aria-label': label, isLowered, coversScreen, withPadding },
    children: <BottomModalContext value={{ dismiss }}>{children}</BottomModalContext>,
  };

  const layout = scrollable ? (
    <ScrollableBottomModal {...layoutProps} StickyHeaderComponent={StickyHeaderComponent} />
  ) : shouldDelayRender ? (
    <WithDelayedRenderBottomModal {...layoutProps} />
  ) : (
    <RegularBottomModal {...layoutProps} />
  );
  return <IsCoveredContext value={isCovered}>{layout}</IsCoveredContext>;
}
