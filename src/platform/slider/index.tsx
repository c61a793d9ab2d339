import PlatformSlider from '@react-native-community/slider';
import type { SliderProps } from './types';

export function Slider(props: SliderProps) {
  return <PlatformSlider tapToSeek {...props} />;
}
