import { holdBackButton } from '@/platform/back-button/hold';
import { watchEscapeKey } from '@/platform/escape-key';
import { CLIPPED, Layer } from '@/platform/layers';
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
import { Keyboard, StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BottomModalContext, SheetFrameContext } from './sheetContexts';
import { useStack, useStackedLayer } from './SheetHost';
import { GripContext, useContainerLayout, useSheetGestures } from './sheetInternals';
import { DelayedLayout, RegularLayout, ScrollableLayout } from './sheetLayouts';
import type { BottomModalHandle, SheetProps } from './types';
import { MOVEMENT, useSheetSettings } from './useSheetSettings';

const CLOSED = -1;

const GESTURES = { gestureEventsHandlersHook: useSheetGestures };

/** After this time a sheet that was told to close is taken away, wherever it is. */
const LONGEST_CLOSING = 2 * MOVEMENT.duration;

export interface PresentedSheetProps extends SheetProps {
  ref: Ref<BottomModalHandle>;
  /** Whether whoever opened the sheet has gone, which closes it. */
  isAbandoned: boolean;
  /** Whether another screen lies over the sheet's own. */
  isHidden: boolean;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** One opening of a sheet: it rises when it is mounted and is of no use once it has closed. */
export function PresentedSheet({
  ref,
  isAbandoned,
  isHidden,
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
  onAnimate,
  onChange,
  onClose,
  children,
  ...platformProps
}: PresentedSheetProps) {
  const settings = { ...useSheetSettings(blocked), ...platformProps };
  const containerLayoutState = useContainerLayout(useStack().getHeight());
  const sheet = useRef<BottomSheet>(null);
  const [isLowered, setIsLowered] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  const isClosing = isDismissed || isAbandoned;
  const mustClose = useRef(false);
  const hasStarted = useRef(false);
  const hasFinished = useRef(false);
  const shouldReopen = useRef(false);
  const afterClose = useRef<(() => unknown)[]>([]);
  const isLoose = useSharedValue(false);

  const rise = () => sheet.current?.snapToIndex(settings.index ?? 0);
  /** The last order, from code or from a finger, with the height if it named one. */
  const order = useRef<{ isUp: boolean; index?: number; carryOut: () => void }>({
    isUp: true,
    carryOut: rise,
  });
  const send = (isUp: boolean, carryOut: () => void, index?: number) => {
    order.current = { isUp, index, carryOut };
    carryOut();
  };

  const dismiss = (callback?: () => unknown) => {
    // Whoever closes the sheet after a long wait may find that its user was faster.
    if (hasFinished.current) return void callback?.();
    if (callback) afterClose.current.push(callback);
    shouldReopen.current = false;
    mustClose.current = true;
    order.current.isUp = false;
    setIsDismissed(true);
  };
  const close = () => {
    if (enableDismissOnClose) dismiss();
    else send(false, () => sheet.current?.close());
  };

  useImperativeHandle(ref, () => ({
    present: () => {
      if (mustClose.current) shouldReopen.current = true;
      else if (!order.current.isUp) send(true, rise);
    },
    dismiss: () => dismiss(),
    close,
    snapToIndex: (index) => send(true, () => sheet.current?.snapToIndex(index), index),
    expand: () =>
      send(
        true,
        () => sheet.current?.expand(),
        platformProps.snapPoints && platformProps.snapPoints.length - 1,
      ),
    collapse: () => send(true, () => sheet.current?.collapse(), 0),
  }));

  const finish = () => {
    if (hasFinished.current) return;
    hasFinished.current = true;
    onDismiss?.();
    afterClose.current.forEach((callback) => callback());
    onClosed(shouldReopen.current);
  };
  const endClosing = useEffectEvent(finish);
  useEffect(() => {
    if (!isClosing) return undefined;
    mustClose.current = true;
    order.current.isUp = false;
    isLoose.set(false);
    sheet.current?.forceClose();
    // The package says nothing about a movement that was stopped, or that was none.
    const timer = setTimeout(() => endClosing(), hasStarted.current && !isLowered ? LONGEST_CLOSING : 0);
    return () => clearTimeout(timer);
  }, [isClosing, isLowered, isLoose]);

  const coversScreen = settings.backdropComponent !== undefined;
  const isInTheWay = coversScreen && !isLowered && !isHidden;
  const isCovered = useStackedLayer({ covers: isInTheWay, close: () => dismiss() });
  const leave = () => {
    if (!blocked) close();
  };
  const handleKey = useEffectEvent(leave);
  const takesKeys = isInTheWay && !isClosing;
  useEffect(() => (takesKeys ? watchEscapeKey(() => handleKey()) : undefined), [takesKeys]);
  useEffect(() => (takesKeys ? holdBackButton(() => handleKey()) : undefined), [takesKeys]);

  const reports = {
    onAnimate: (...movement: Parameters<NonNullable<typeof onAnimate>>) => {
      hasStarted.current = true;
      onAnimate?.(...movement);
    },
    onChange: (index: number) => {
      const isUp = index !== CLOSED;
      const ordered = order.current;
      // A sheet whose heights change on its way may arrive at another one, or take it for the closed one. Above the
      // keyboard it goes where there is room.
      const isElsewhere = ordered.index !== undefined && index !== ordered.index && !Keyboard.isVisible();
      if (isUp !== ordered.isUp || (isUp && isElsewhere)) {
        ordered.carryOut();
        return;
      }
      isLoose.set(isUp);
      setIsLowered(!isUp);
      onChange?.(index);
    },
    onClose: () => {
      if (order.current.isUp) return;
      onClose?.();
      if (mustClose.current) finish();
    },
    onLetGo: (index: number) => {
      if (index === CLOSED) close();
      else order.current = { isUp: true, carryOut: () => sheet.current?.snapToIndex(index) };
    },
  };
  // The package calls what it had when the movement began, and much may have been drawn since.
  const latestReports = useRef(reports);
  useLayoutEffect(() => {
    latestReports.current = reports;
  });
  const [grip] = useState(() => ({
    isLoose,
    onLetGo: (index: number) => latestReports.current.onLetGo(index),
  }));

  const Layout = scrollable ? ScrollableLayout : shouldDelayRender ? DelayedLayout : RegularLayout;
  return (
    <Layer
      isCovered={isHidden}
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
    >
      <BottomModalContext value={{ dismiss }}>
        <SheetFrameContext value={{ isCovered, backdropOpacity, leave }}>
          <GripContext value={grip}>
            <Layout
              ref={sheet}
              containerLayoutState={containerLayoutState}
              containerStyle={CLIPPED}
              {...GESTURES}
              {...settings}
              onAnimate={(...movement) => latestReports.current.onAnimate(...movement)}
              onChange={(index) => latestReports.current.onChange(index)}
              onClose={() => latestReports.current.onClose()}
              StickyHeaderComponent={StickyHeaderComponent}
              contentProps={{
                'aria-label': label,
                isCovered: isCovered || isLowered,
                coversScreen,
                withPadding,
              }}
            >
              {children}
            </Layout>
          </GripContext>
        </SheetFrameContext>
      </BottomModalContext>
    </Layer>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
