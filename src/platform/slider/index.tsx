import PlatformSlider from '@react-native-community/slider';
import type { SliderProps } from './types';

export function Slider({ 'aria-label': label, ...props }: SliderProps) {
  return <PlatformSlider tapToSeek accessibilityLabel={label} {...props} />;
}
