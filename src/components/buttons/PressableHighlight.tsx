import type { ImpactStyle } from '@/platform/haptics/types';
import { playImpact } from '@/platform/haptics';
import type { ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedPressable } from '../primitives/AnimatedPressable';
import type { PressableProps } from '../primitives/Pressable';
import { type PressHandler, usePressOnce } from './usePressOnce';

const PRESSED_OPACITY = 0.45;
const PRESS_IN_DURATION = 50;
const PRESS_OUT_DURATION = 300;

type AnimatableProps = Pick<ComponentProps<typeof AnimatedPressable>, 'style' | 'entering' | 'exiting'>;

export interface PressableHighlightProps
  extends
    Omit<PressableProps, 'onPress' | 'onPressIn' | 'onPressOut' | 'disabled' | 'style'>,
    AnimatableProps {
  /** While the promise that it returns is pending, further presses do nothing. */
  onPress?: PressHandler;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** For actions whose end only the caller knows: takes no presses and looks as before. */
  busy?: boolean;
  /** The tap to be felt before `onPress` runs. */
  impactFeedbackStyle?: ImpactStyle;
}

export function PressableHighlight({
  onPress,
  onPressIn,
  onPressOut,
  disabled = false,
  busy = false,
  impactFeedbackStyle,
  style,
  ...props
}: PressableHighlightProps) {
  const opacity = useSharedValue(1);
  const feedbackStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const handlePress = usePressOnce((event) =>
    impactFeedbackStyle ? playImpact(impactFeedbackStyle).then(() => onPress?.(event)) : onPress?.(event),
  );
  const handlePressIn = (event: GestureResponderEvent) => {
    opacity.set(withTiming(PRESSED_OPACITY, { duration: PRESS_IN_DURATION }));
    onPressIn?.(event);
  };
  const handlePressOut = (event: GestureResponderEvent) => {
    opacity.set(withTiming(1, { duration: PRESS_OUT_DURATION }));
    onPressOut?.(event);
  };

  return (
    <AnimatedPressable
      role="button"
      aria-busy={busy}
      {...props}
      disabled={disabled || busy}
      onPress={handlePress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[feedbackStyle, style]}
    />
  );
}
