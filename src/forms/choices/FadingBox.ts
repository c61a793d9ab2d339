import { Box } from '@/components/primitives/Box';
import { withTransitions } from '@/platform/transitions';
import type { TransitionStyle } from '@/platform/transitions/types';

export const FadingBox = withTransitions(Box);

/** Opacity that takes its time, in milliseconds, to change. */
export function getFade(opacity: number, duration: number): TransitionStyle {
  return { opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` };
}
