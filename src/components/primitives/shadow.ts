import type { BoxProps } from './Box';

/** The drop shadow of raised elements. */
export const SHADOW_PROPS = {
  shadowColor: 'shadow',
  elevation: 20,
  shadowOpacity: 0.08,
  shadowRadius: 24,
  shadowOffset: { width: 0, height: 2 },
} as const satisfies BoxProps;
