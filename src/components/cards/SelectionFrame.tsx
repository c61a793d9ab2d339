import { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

const CHANGE_DURATION = 300;

interface SelectionFrameProps {
  isSelected: boolean;
  border: ColorRole;
  selected: ColorRole;
}

export function SelectionFrame({ isSelected, border, selected }: SelectionFrameProps) {
  const { colors } = useTheme();
  const range = [colors[border], colors[selected]];
  const progress = useDerivedValue(() => withTiming(isSelected ? 1 : 0, { duration: CHANGE_DURATION }));
  const style = useAnimatedStyle(() => ({ borderColor: interpolateColor(progress.get(), [0, 1], range) }));

  return (
    <AnimatedBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      width="100%"
      height="100%"
      borderWidth={1}
      borderRadius="s"
      style={style}
    />
  );
}
