import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { use, useEffect, useRef } from 'react';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { IsCoveredContext } from './IsCoveredContext';

/** The second press of a double one is not meant for what the first has opened. In milliseconds. */
const DOUBLE_PRESS_TIME = 400;

const SHARE_WHEN_COVERED = 0.5;

interface SheetBackdropProps extends BottomSheetBackdropProps {
  opacity: number;
  blocked: boolean;
}

/** Dims what lies below a sheet, as far as the sheet has risen; a press closes the sheet. */
export function SheetBackdrop({ animatedIndex, opacity, blocked, style }: SheetBackdropProps) {
  const { close } = useBottomSheet();
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = performance.now();
  }, []);

  const handlePress = () => {
    if (!blocked && performance.now() - shownAt.current > DOUBLE_PRESS_TIME) close();
  };
  // Two whole backdrops would make the screen too dark, one alone would hide where the lower sheet ends.
  const isCovered = use(IsCoveredContext);
  const share = useSharedValue(1);
  useEffect(() => {
    share.set(withTiming(isCovered ? SHARE_WHEN_COVERED : 1));
  }, [isCovered, share]);

  const fade = useAnimatedStyle(() => ({
    display: animatedIndex.get() > -1 ? 'flex' : 'none',
    opacity: share.get() * interpolate(animatedIndex.get(), [-1, 0], [0, opacity], Extrapolation.CLAMP),
  }));

  return (
    <AnimatedBox
      onStartShouldSetResponder={() => true}
      onResponderRelease={handlePress}
      style={[style, { backgroundColor: '#000' }, fade]}
    />
  );
}
