import { withTransitions } from '@/platform/transitions';
import type { TransitionStyle } from '@/platform/transitions/types';
import { Box } from './Box';

/** A box whose `style` may take its time to change. */
export const TransitionBox = withTransitions(Box);

/** Opacity that takes its time, in milliseconds, to change. */
export function getFade(opacity: number, duration: number): TransitionStyle {
  return { opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` };
}
