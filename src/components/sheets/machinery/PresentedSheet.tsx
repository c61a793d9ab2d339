import { holdBackButton } from '@/platform/back-button';
import { watchEscapeKey } from '@/platform/escape-key';
import { CLIPPED } from '@/platform/layers';
import type BottomSheet from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Fade } from '../../primitives/Fade';
import { BottomModalContext, SheetFrameContext, useStack } from '../sheetContexts';
import { useStackedLayer } from '../SheetHost';
import { SheetDragContext, useSheetGestures } from '../packageInternals';
import { DelayedLayout, RegularLayout, ScrollableLayout } from './sheetLayouts';
import type { BottomModalHandle, SheetProps } from '../types';
import { getNewLife, live, LOWERED, type SheetEvent } from './sheetLife';
import { MOVEMENT, useSheetSettings } from './useSheetSettings';
import { useIsScreenThere, useIsSheetHidden } from './screenOfSheet';

const GESTURES = { gestureEventsHandlersHook: useSheetGestures };

/** A sheet that still closes after this time, in milliseconds, unmounts. One that still opens is sent up again. */
const LONGEST_MOVEMENT = 2 * MOVEMENT.duration;

export interface PresentedSheetProps extends SheetProps {
  ref: Ref<BottomModalHandle>;
  /** Whether the component that opened the sheet has unmounted. */
  hasOwnerUnmounted: boolean;
  /** Called last, with whether the sheet was asked to open again while it closed. */
  onClosed: (shouldReopen: boolean) => void;
}

/** A sheet from its opening to its closing. Opening it again mounts a new one. */
export function PresentedSheet({
  ref,
  hasOwnerUnmounted,
  'aria-label': label,
  blocked: isBlocked = false,
  scrollable = false,
  shouldDelayRender = false,
  snapPoints = scrollable ? ['50%', '90%'] : shouldDelayRender ? ['25%', '50%'] : undefined,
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
  // The component that set `blocked` has unmounted, so the user may close the sheet.
  const blocked = isBlocked && !hasOwnerUnmounted;
  const [host, setHost] = useState(useStack().getSize);
  const settings = { ...useSheetSettings({ blocked, host }), ...platformProps };
  const firstIndex = settings.index ?? 0;
  const { life, getLatest, send } = useSheetLife({
    index: firstIndex,
    staysMounted: !enableDismissOnClose,
  });
  const isClosing = life.phase === 'closing' || life.phase === 'closed';
  const isLowered = life.phase === 'lowered';

  const afterClose = useRef<(() => unknown)[]>([]);
  const dismiss = (callback?: (wasOpen: boolean) => unknown) => {
    const { phase } = getLatest();
    // If the user has already closed the sheet, for example during a request, there is nothing to do but call back.
    if (phase === 'closed') callback?.(false);
    else if (callback) afterClose.current.push(() => callback(phase !== 'closing'));
    send({ type: 'dismiss' });
  };
  const leave = () => {
    if (!blocked) send({ type: 'leave' });
  };
  useImperativeHandle(ref, () => ({
    present: () => send({ type: 'present', index: firstIndex }),
    dismiss: () => dismiss(),
    close: () => send({ type: 'leave' }),
    snapToIndex: (index) => send({ type: 'go', index }),
    expand: () => send({ type: 'go', index: snapPoints ? snapPoints.length - 1 : 0 }),
    collapse: () => send({ type: 'go', index: 0 }),
  }));

  const sheet = useRef<BottomSheet>(null);
  const isDraggable = useSharedValue(false);
  const [drag] = useState(() => ({
    isDraggable,
    onRelease: (index: number) => send({ type: 'release', index }),
  }));
  useEffect(() => isDraggable.set(life.phase === 'open'), [isDraggable, life.phase]);
  const carryOut = useEffectEvent(({ index, isUnderWay }: typeof life.order) => {
    if (isUnderWay) return;
    if (index !== LOWERED) sheet.current?.snapToIndex(index);
    else if (isClosing) sheet.current?.forceClose();
    else sheet.current?.close();
  });
  useEffect(() => carryOut(life.order), [life.order]);

  const report = useEffectEvent((index: number) => onChange?.(index));
  useEffect(() => {
    if (life.reached !== undefined) report(life.reached);
  }, [life.reached]);

  const finish = useEffectEvent(() => {
    onDismiss?.();
    afterClose.current.forEach((callback) => callback());
    onClosed(getLatest().reopens);
  });
  useEffect(() => {
    if (life.phase === 'closed') finish();
    if (life.phase !== 'closing') return undefined;
    // The sheet package does not report the end of a movement that was interrupted or not necessary.
    const timer = setTimeout(() => send({ type: 'end' }), LONGEST_MOVEMENT);
    return () => clearTimeout(timer);
  }, [life.phase, send]);

  // On Android, a sheet that mounts while the JS thread is busy may stay below the edge of the screen.
  const rise = useEffectEvent(() => send({ type: 'go', index: life.order.index }));
  useEffect(() => {
    if (life.phase !== 'opening') return undefined;
    const timer = setInterval(() => rise(), LONGEST_MOVEMENT);
    return () => clearInterval(timer);
  }, [life.phase]);

  const coversScreen = settings.backdropComponent !== undefined;
  const isHidden = useIsSheetHidden();
  // The sheet stays open for as long as its screen exists. A refetch may remove the button that opened the sheet; if
  // the sheet closed with it, the user's next tap would hit the screen below.
  const isScreenThere = useIsScreenThere();
  const isAbandoned = hasOwnerUnmounted && !(isScreenThere && coversScreen && !isLowered);
  useEffect(() => {
    if (isAbandoned) send({ type: 'dismiss' });
  }, [isAbandoned, send]);

  const isInTheWay = coversScreen && !isLowered && !isHidden;
  const { isCovered, isReplaced } = useStackedLayer({
    covers: isInTheWay,
    isLeaving: isClosing,
    close: () => dismiss(),
  });
  // A sheet inside a screen stays open when another screen covers it: Escape and the back button are then for that
  // screen.
  const isScreenShown = useIsFocused();
  useLeavingKeys({ isActive: isInTheWay && !isClosing && isScreenShown, leave });

  const Layout = scrollable ? ScrollableLayout : shouldDelayRender ? DelayedLayout : RegularLayout;
  return (
    <Fade
      // Fade the sheet out with its backdrop while a higher sheet covers it.
      isShown={!isHidden && !(coversScreen && isReplaced)}
      duration={isHidden ? 0 : MOVEMENT.duration}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width !== host?.width || layout.height !== host.height) setHost(layout);
      }}
    >
      <BottomModalContext value={{ dismiss, isClosing }}>
        <SheetFrameContext value={{ backdropOpacity, leave }}>
          <SheetDragContext value={drag}>
            <Layout
              ref={sheet}
              containerStyle={CLIPPED}
              {...GESTURES}
              {...settings}
              snapPoints={snapPoints}
              // The sheet package calls the callbacks of the render in which a movement began: use nothing here that
              // changes.
              onChange={(index) => send({ type: 'stop', index, isKeyboardOpen: Keyboard.isVisible() })}
              onClose={() => {
                onClose?.();
                send({ type: 'end' });
              }}
              StickyHeaderComponent={StickyHeaderComponent}
              contentProps={{
                'aria-label': label,
                isCovered: isCovered || isLowered || isClosing,
                coversScreen,
                withPadding,
                hostHeight: host?.height,
              }}
            >
              {children}
            </Layout>
          </SheetDragContext>
        </SheetFrameContext>
      </BottomModalContext>
    </Fade>
  );
}

/**
 * The life of the sheet as rendered, and the latest one, which callbacks must read: several events may come before the
 * next render.
 */
function useSheetLife(start: Parameters<typeof getNewLife>[0]) {
  const [life, setLife] = useState(() => getNewLife(start));
  const latest = useRef(life);
  const [{ getLatest, send }] = useState(() => ({
    getLatest: () => latest.current,
    send: (event: SheetEvent) => {
      latest.current = live(latest.current, event);
      setLife(latest.current);
    },
  }));
  return { life, getLatest, send };
}

function useLeavingKeys({ isActive, leave }: { isActive: boolean; leave: () => void }): void {
  const handleKey = useEffectEvent(leave);
  useEffect(() => (isActive ? watchEscapeKey(() => handleKey()) : undefined), [isActive]);
  useEffect(() => (isActive ? holdBackButton(() => handleKey()) : undefined), [isActive]);
}
