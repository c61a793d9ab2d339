import { Box } from '@/components/primitives/Box';
import type { ColorRole } from '@/components/theme/colors';
import { SPRING_CONFIG_PRESETS, type SpringConfigPreset } from '@/components/theme/springs';
import { withTransitions } from '@/platform/transitions';
import type { TransitionStyle } from '@/platform/transitions/types';
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

export const RADIO_COLORS = {
  default: 'radioDefaultColor',
  primary: 'primary',
  primaryContrast: 'primaryContrast',
} as const satisfies Record<string, ColorRole>;

export type RadioColor = keyof typeof RADIO_COLORS;

export const CHECKBOX_COLORS = {
  primary: 'primary',
  primaryContrast: 'primaryContrast',
  secondary: 'secondary',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

export type CheckboxColor = keyof typeof CHECKBOX_COLORS;

export const FadingBox = withTransitions(Box);

/** Opacity that takes its time, in milliseconds, to change. */
export function getFade(opacity: number, duration: number): TransitionStyle {
  return { opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` };
}

interface SpringScale {
  isGrown: boolean;
  smallScale: number;
  spring: SpringConfigPreset;
}

/** A style that springs between the small scale and the full size. */
export function useSpringScale({ isGrown, smallScale, spring }: SpringScale) {
  const target = isGrown ? 1 : smallScale;
  const scale = useSharedValue(target);

  useEffect(() => {
    scale.set(withSpring(target, SPRING_CONFIG_PRESETS[spring]));
  }, [scale, target, spring]);

  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}
