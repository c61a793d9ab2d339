import { withTransitions } from '@/platform/transitions';
import type { TransitionStyle } from '@/platform/transitions/types';
import { Box } from './Box';

/** A box that can animate changes of its `style`. */
export const TransitionBox = withTransitions(Box);

/** A style that animates changes of the opacity. The duration is in milliseconds. */
export function getFade(opacity: number, duration: number): TransitionStyle {
  return { opacity, transitionProperty: 'opacity', transitionDuration: `${duration}ms` };
}
