import { getHeight } from '@/platform/height';
import {
  ANIMATION_STATUS,
  type GestureEventHandlerCallbackType,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { createContext, use, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { runOnJS, type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/*
 * Everything that relies on internals of the sheet package, which any new version may change. That is why package.json
 * names an exact version. e2e/kit-sheets-random.spec.ts shows whether another version works.
 */

/**
 * Gives the sheet package the height of the sheet's host. The package measures the host itself, but some frames later,
 * and on Android it can miss the result while the JS thread is busy.
 */
export function useHostHeight(height: number | undefined): void {
  const { animatedLayoutState } = useBottomSheetInternal();
  useLayoutEffect(() => {
    if (height === undefined) return;
    animatedLayoutState.modify((state) => {
      'worklet';
      state.containerHeight = height;
      return state;
    });
  }, [animatedLayoutState, height]);
}

interface MeasuredViewProps extends ViewProps {
  /** Which height of the sheet this view measures. */
  measures: 'contentHeight' | 'handleHeight';
}

/**
 * Measures itself before the first frame. The sheet package would do so some frames later, and the sheet would open
 * late.
 */
export function MeasuredView({ measures, ...props }: MeasuredViewProps) {
  const view = useRef<View>(null);
  const { animatedLayoutState } = useBottomSheetInternal();

  useLayoutEffect(() => {
    const height = getHeight(view.current as View);
    animatedLayoutState.modify((state) => {
      'worklet';
      state[measures] = height;
      return state;
    });
  }, [animatedLayoutState, measures]);

  return <View ref={view} {...props} />;
}

/**
 * Returns a function that decides whether pulling down the top of an expanded list moves the sheet or refreshes the
 * list.
 */
export function usePullMovesSheet(): (movesSheet: boolean) => void {
  const { animatedScrollableState } = useBottomSheetInternal();
  return (movesSheet) =>
    // Modify only this field of the package's state, which also holds the scroll offset.
    animatedScrollableState.modify((state) => {
      'worklet';
      state.refreshable = !movesSheet;
      return state;
    });
}

/** Keeps the footer of a sheet's content visible while the sheet is lower than its full height. */
export function useRaisedFoot() {
  const { animatedDetentsState, animatedPosition } = useBottomSheetInternal();
  return useAnimatedStyle(() => {
    const { detents, highestDetentPosition } = animatedDetentsState.get();
    if (!detents || highestDetentPosition === undefined) return {};
    const lowering = Math.min(animatedPosition.get(), Math.max(...detents)) - highestDetentPosition;
    return { transform: [{ translateY: -Math.max(0, lowering) }] };
  });
}

interface SheetDrag {
  /** Whether a finger can move the sheet. */
  isDraggable: SharedValue<boolean>;
  /** Called when a finger lets go, with the height that the sheet goes to: -1 below the edge of the screen. */
  onRelease: (index: number) => void;
}

export const SheetDragContext = createContext<SheetDrag | null>(null);

/**
 * A finger can drag a sheet that has reached its height, but not one that is closing: the package would forget that the
 * sheet must close.
 */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { isDraggable, onRelease } = use(SheetDragContext) as SheetDrag;
  const { animatedAnimationState, animatedDetentsState, animatedPosition } = useBottomSheetInternal();
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const isHeld = useSharedValue(false);

  const start: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    const { status, nextIndex } = animatedAnimationState.get();
    isHeld.set(isDraggable.get() && !(status === ANIMATION_STATUS.RUNNING && nextIndex === -1));
    if (isHeld.get()) handleOnStart(source, event);
  };
  const move: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (isHeld.get() && isDraggable.get()) handleOnChange(source, event);
  };
  const end: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (!isHeld.get() || !isDraggable.get()) return;
    handleOnEnd(source, event);
    const { status, nextIndex } = animatedAnimationState.get();
    const isMoving = status === ANIMATION_STATUS.RUNNING && nextIndex !== undefined;
    const index = isMoving ? nextIndex : animatedDetentsState.get().detents?.indexOf(animatedPosition.get());
    if (index !== undefined && (isMoving || index !== -1)) runOnJS(onRelease)(index);
  };
  const finalize: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (isHeld.get()) handleOnFinalize(source, event);
  };

  return { handleOnStart: start, handleOnChange: move, handleOnEnd: end, handleOnFinalize: finalize };
};
