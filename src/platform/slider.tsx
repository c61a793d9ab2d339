import PlatformSlider from '@react-native-community/slider';
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SliderProps {
  value?: number;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  disabled?: boolean;
  thumbTintColor?: string;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  /** Called continuously while the thumb moves. */
  onValueChange?: (value: number) => void;
  onSlidingStart?: (value: number) => void;
  /** Called at the end of a slide, and after each step by a screen reader or by keyboard. */
  onSlidingComplete?: (value: number) => void;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
}

export function Slider({
  'aria-label': label,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  ...props
}: SliderProps) {
  const isSliding = useRef(false);
  return (
    <PlatformSlider
      tapToSeek
      accessibilityLabel={label}
      onSlidingStart={(value) => {
        isSliding.current = true;
        onSlidingStart?.(value);
      }}
      onValueChange={(value) => {
        onValueChange?.(value);
        // The native slider reports no start and no end of a screen reader's step.
        if (!isSliding.current) onSlidingComplete?.(value);
      }}
      onSlidingComplete={(value) => {
        isSliding.current = false;
        onSlidingComplete?.(value);
      }}
      {...props}
    />
  );
}
