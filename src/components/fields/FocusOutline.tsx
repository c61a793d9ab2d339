import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';

const FADE_DURATION = 100;

export function FocusOutline({ isShown }: { isShown: boolean }) {
  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(isShown ? 1 : 0, { duration: FADE_DURATION }),
  }));
  return (
    <AnimatedBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      width="100%"
      height="100%"
      borderRadius="s"
      borderWidth={1}
      borderColor="primary"
      style={fade}
    />
  );
}
