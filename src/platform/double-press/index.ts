import type { IsStrayPress } from './types';

/** Screens on their way in take no presses. */
export const isStrayPress: IsStrayPress = () => false;
