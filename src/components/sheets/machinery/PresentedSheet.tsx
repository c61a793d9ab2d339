import { holdBackButton } from '@/platform/back-button';
import { watchEscapeKey } from '@/platform/escape-key';
import { CLIPPED } from '@/platform/layers';
import type BottomSheet from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Fade } from '../../primitives/Fade';
import { BottomModalContext, SheetFrameContext, useStack } from '../sheetContexts';
import { useStackedLayer } from '../SheetHost';
import { SheetDragContext, useContainerLayout, useSheetGestures } from '../packageInternals';
import { DelayedLayout, RegularLayout, ScrollableLayout } from './sheetLayouts';
import type { BottomModalHandle, SheetProps } from '../types';
import { type SheetEnd, useSheetEnd } from './useSheetEnd';
import { CLOSED, useSheetOrders } from './useSheetOrders';
import { MOVEMENT, useSheetSettings } from './useSheetSettings';
import { useIsScreenThere, useIsSheetHidden } from './screenOfSheet';

const GESTURES = { gestureEventsHandlersHook: useSheetGestures };

export interface PresentedSheetProps extends SheetProps, Pick<SheetEnd, 'onClosed'> {
  ref: Ref<BottomModalHandle>;
  /** Whether the component that opened the sheet has unmounted. */
  hasOwnerUnmounted: boolean;
}

/** A sheet from its opening to its closing. Opening it again mounts a new one. */
export function PresentedSheet({
  ref,
  hasOwnerUnmounted,
  'aria-label': label,
  blocked: isBlocked = false,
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
  // The component that set `blocked` has unmounted, so the user may close the sheet.
  const blocked = isBlocked && !hasOwnerUnmounted;
  const settings = { ...useSheetSettings(blocked), ...platformProps };
  const containerLayoutState = useContainerLayout(useStack().getHeight());
  const sheet = useRef<BottomSheet>(null);
  const [isLowered, setIsLowered] = useState(false);
  const isDraggable = useSharedValue(false);
  const orders = useSheetOrders(sheet, settings.index ?? 0);
  const coversScreen = settings.backdropComponent !== undefined;
  const isHidden = useIsSheetHidden();
  const isScreenThere = useIsScreenThere();
  const { isClosing, mustClose, dismiss, reopen, noteMovement, finish } = useSheetEnd({
    // The sheet stays open for as long as its screen exists. A refetch may remove the button that opened the sheet; if
    // the sheet closed with it, the user's next tap would hit the screen below.
    isAbandoned: hasOwnerUnmounted && !(isScreenThere && coversScreen && !isLowered),
    isLowered,
    sendDown: () => {
      isDraggable.set(false);
      sheet.current?.forceClose();
    },
    onDismiss,
    onClosed,
  });
  const close = () => {
    if (enableDismissOnClose) dismiss();
    else orders.lower();
  };

  useImperativeHandle(ref, () => ({
    present: () => {
      if (mustClose()) reopen();
      else orders.rise();
    },
    dismiss: () => dismiss(),
    close,
    snapToIndex: orders.snapToIndex,
    expand: () => orders.expand(platformProps.snapPoints && platformProps.snapPoints.length - 1),
    collapse: orders.collapse,
  }));

  const isInTheWay = coversScreen && !isLowered && !isHidden;
  const { isCovered, isReplaced } = useStackedLayer({
    covers: isInTheWay,
    isLeaving: isClosing,
    close: () => dismiss(),
  });
  const leave = () => {
    if (!blocked) close();
  };
  // A sheet inside a screen stays open when another screen covers it: Escape and the back button are then for that
  // screen.
  const isScreenShown = useIsFocused();
  useLeavingKeys({ isActive: isInTheWay && !isClosing && isScreenShown, leave });

  const handlers = {
    onAnimate: (...movement: Parameters<NonNullable<typeof onAnimate>>) => {
      noteMovement();
      onAnimate?.(...movement);
    },
    onChange: (index: number) => {
      const isUp = index !== CLOSED;
      // The sheet has stopped at another height than the last order named: repeat the order.
      if (mustClose() ? isUp : !orders.isCarriedOutAt(index)) {
        orders.repeat();
        return;
      }
      isDraggable.set(isUp);
      setIsLowered(!isUp);
      onChange?.(index);
    },
    onClose: () => {
      if (!mustClose() && orders.isUp()) return;
      onClose?.();
      if (mustClose()) finish();
    },
    onRelease: (index: number) => {
      if (index === CLOSED) close();
      else orders.followFinger(index);
    },
  };
  // The sheet package calls the callbacks of the render in which a movement began, so they must look up the latest
  // ones.
  const latestHandlers = useRef(handlers);
  useLayoutEffect(() => {
    latestHandlers.current = handlers;
  });
  const [drag] = useState(() => ({
    isDraggable,
    onRelease: (index: number) => latestHandlers.current.onRelease(index),
  }));

  const Layout = scrollable ? ScrollableLayout : shouldDelayRender ? DelayedLayout : RegularLayout;
  return (
    <Fade
      // Fade the sheet out with its backdrop while a higher sheet covers it.
      isShown={!isHidden && !(coversScreen && isReplaced)}
      duration={isHidden ? 0 : MOVEMENT.duration}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <BottomModalContext value={{ dismiss, isClosing }}>
        <SheetFrameContext value={{ backdropOpacity, leave }}>
          <SheetDragContext value={drag}>
            <Layout
              ref={sheet}
              containerLayoutState={containerLayoutState}
              containerStyle={CLIPPED}
              {...GESTURES}
              {...settings}
              onAnimate={(...movement) => latestHandlers.current.onAnimate(...movement)}
              onChange={(index) => latestHandlers.current.onChange(index)}
              onClose={() => latestHandlers.current.onClose()}
              StickyHeaderComponent={StickyHeaderComponent}
              contentProps={{
                'aria-label': label,
                isCovered: isCovered || isLowered || isClosing,
                coversScreen,
                withPadding,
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

function useLeavingKeys({ isActive, leave }: { isActive: boolean; leave: () => void }): void {
  const handleKey = useEffectEvent(leave);
  useEffect(() => (isActive ? watchEscapeKey(() => handleKey()) : undefined), [isActive]);
  useEffect(() => (isActive ? holdBackButton(() => handleKey()) : undefined), [isActive]);
}
