import { getHeight } from '@/platform/height';
import {
  ANIMATION_STATUS,
  type GestureEventHandlerCallbackType,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { createContext, use, useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { runOnJS, type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/*
 * All that leans on what the sheet package keeps to itself, and may change with any of its versions: package.json names
 * the exact one, and e2e/kit-sheets-random.spec.ts tells whether another will do.
 */

const NO_OFFSET = { top: 0, bottom: 0, left: 0, right: 0 };

/** What the package would otherwise measure first, some pictures later. */
export function useContainerLayout(height: number | undefined) {
  const [heightAtStart] = useState(height);
  const layout = useSharedValue({ height: heightAtStart ?? 0, offset: NO_OFFSET });
  return heightAtStart === undefined ? undefined : layout;
}

interface MeasuredViewProps extends ViewProps {
  /** What the sheet takes the view for. */
  measures: 'contentHeight' | 'handleHeight';
}

/** Tells its sheet how high it is before the first picture. The sheet would otherwise rise some pictures later. */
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

/** Decides whether pulling down the top of an expanded list moves the sheet or refreshes the list. */
export function usePullMovesSheet(): (movesSheet: boolean) => void {
  const { animatedScrollableState } = useBottomSheetInternal();
  return (movesSheet) =>
    // Where the sheet keeps it, along with how far a list that may be moving has scrolled.
    animatedScrollableState.modify((state) => {
      'worklet';
      state.refreshable = !movesSheet;
      return state;
    });
}

/** Keeps the foot of a sheet's content in view while the sheet rests at less than its full height. */
export function useRaisedFoot() {
  const { animatedDetentsState, animatedPosition } = useBottomSheetInternal();
  return useAnimatedStyle(() => {
    const { detents, highestDetentPosition } = animatedDetentsState.get();
    if (!detents || highestDetentPosition === undefined) return {};
    const lowering = Math.min(animatedPosition.get(), Math.max(...detents)) - highestDetentPosition;
    return { transform: [{ translateY: -Math.max(0, lowering) }] };
  });
}

interface Grip {
  /** Whether a finger can move the sheet. */
  isLoose: SharedValue<boolean>;
  /** Called when a finger lets go, with the height that the sheet goes to: -1 below the edge of the screen. */
  onLetGo: (index: number) => void;
}

export const GripContext = createContext<Grip | null>(null);

/**
 * A finger gets hold of a sheet that has arrived, and of none that goes: the package forgets where a sheet was going
 * when a finger stops it.
 */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { isLoose, onLetGo } = use(GripContext) as Grip;
  const { animatedAnimationState, animatedDetentsState, animatedPosition } = useBottomSheetInternal();
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const isHeld = useSharedValue(false);

  const start: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    const { status, nextIndex } = animatedAnimationState.get();
    isHeld.set(isLoose.get() && !(status === ANIMATION_STATUS.RUNNING && nextIndex === -1));
    if (isHeld.get()) handleOnStart(source, event);
  };
  const move: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (isHeld.get() && isLoose.get()) handleOnChange(source, event);
  };
  const end: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (!isHeld.get() || !isLoose.get()) return;
    handleOnEnd(source, event);
    const { status, nextIndex } = animatedAnimationState.get();
    const isMoving = status === ANIMATION_STATUS.RUNNING && nextIndex !== undefined;
    const index = isMoving ? nextIndex : animatedDetentsState.get().detents?.indexOf(animatedPosition.get());
    if (index !== undefined && (isMoving || index !== -1)) runOnJS(onLetGo)(index);
  };
  const finalize: GestureEventHandlerCallbackType = (source, event) => {
    'worklet';
    if (isHeld.get()) handleOnFinalize(source, event);
  };

  return { handleOnStart: start, handleOnChange: move, handleOnEnd: end, handleOnFinalize: finalize };
};
