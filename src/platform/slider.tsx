import type { StyleProp, ViewStyle } from 'react-native';
import PlatformSlider from '@react-native-community/slider';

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
  onSlidingComplete?: (value: number) => void;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
}

export function Slider({ 'aria-label': label, ...props }: SliderProps) {
  return <PlatformSlider tapToSeek accessibilityLabel={label} {...props} />;
}
