import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import type { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { type ReactNode, useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

interface SlidingProps {
  /** The offset from the content's own position, in points. */
  distance: number;
  direction?: 'down' | 'right';
  /** The settings of the spring animation, by default those of the animation library. */
  spring?: (typeof SPRING_CONFIG_PRESETS)[keyof typeof SPRING_CONFIG_PRESETS];
  children: ReactNode;
}

export function Sliding({ distance, direction = 'down', spring, children }: SlidingProps) {
  const offset = useSharedValue<number>(distance);
  useEffect(() => offset.set(withSpring(distance, spring)), [distance, offset, spring]);
  const movement = useAnimatedStyle(() => ({
    transform: [direction === 'down' ? { translateY: offset.get() } : { translateX: offset.get() }],
  }));
  return <AnimatedBox style={movement}>{children}</AnimatedBox>;
}
