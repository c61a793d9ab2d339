import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { SPRING_CONFIG_PRESETS, type SpringConfigPreset } from '../theme/springs';

interface SpringScale {
  isGrown: boolean;
  smallScale: number;
  spring: SpringConfigPreset;
}

/** A style that scales an element between `smallScale` and its full size with a spring animation. */
export function useSpringScale({ isGrown, smallScale, spring }: SpringScale) {
  const target = isGrown ? 1 : smallScale;
  const scale = useSharedValue(target);

  useEffect(() => {
    scale.set(withSpring(target, SPRING_CONFIG_PRESETS[spring]));
  }, [scale, target, spring]);

  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}
